namespace Trovano;

/// <summary>Which of a decoration's things this is. The arrows in the list skip those with <c>noCirculation</c>.</summary>
public enum DecorationSelectType { none, noSelect, left, right, noCirculation }
