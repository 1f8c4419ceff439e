namespace Engine;

/// <summary>The place of a value in the content files.</summary>
/// <param name="Place">Distinguishes several values in the same line.</param>
sealed record ContentSpot(string File, int Line, int Place);
