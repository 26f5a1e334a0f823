/**
 * A view that leaves by an animation is first swapped for a copy. Should the copy be gone, or have moved, by the
 * animation's end, taking it from its old place would throw.
 */
export function letViewsLeave() {
  const { removeChild } = Node.prototype;
  Node.prototype.removeChild = function <Child extends Node>(this: Node, child: Child): Child {
    if (child.parentNode === this || !('isDummy' in child)) removeChild.call(this, child);
    else child.parentNode?.removeChild(child);
    return child;
  };
}
