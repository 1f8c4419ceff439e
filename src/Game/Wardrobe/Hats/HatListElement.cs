namespace Trovano;

/// <summary>A hat in the row of the wardrobe, and its place in the collection.</summary>
public sealed record HatListElement(HatDef hatDef, int hatManagerIndex, WardrobeCell Cell);
