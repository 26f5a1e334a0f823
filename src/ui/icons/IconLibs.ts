export const IconLibs = {
  FontAwesome: 'FontAwesome',
  Ion: 'Ion',
  AntDesign: 'AntDesign',
  Octicons: 'Octicons',
  MaterialIcons: 'MaterialIcons',
  MaterialCommunityIcons: 'MaterialCommunityIcons',
  FontAwesome5: 'FontAwesome5',
  FontAwesome6: 'FontAwesome6',
  SimpleLineIcons: 'SimpleLineIcons',
} as const;

export type IconLibs = keyof typeof IconLibs;
