namespace Trovano;

/// <summary>Which of the things of a decoration is meant: the arrows pass by those without circulation.</summary>
public enum DecorationSelectType { none, noSelect, left, right, noCirculation }
