/*
 * Passed to GetIconSprite as the facing; none is the default value.
 */
namespace Trovano;

public enum DecorationSelectType { none, noSelect, left, right, noCirculation }
