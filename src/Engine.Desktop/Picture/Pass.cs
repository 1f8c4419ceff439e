namespace Engine.Desktop;

/// <summary>What a mesh is drawn for; it may wait for several at once.</summary>
enum Pass
{
    Seen,
    Casting,
}
