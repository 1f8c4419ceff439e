namespace Engine;

/// <summary>Where something stands in the content.</summary>
/// <param name="Place">Tells apart what stands in one line.</param>
sealed record ContentSpot(string File, int Line, int Place);
