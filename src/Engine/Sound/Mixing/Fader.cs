namespace Engine.Sound;

/// <summary>One bus of the desk, and what the game may move on it.</summary>
/// <param name="Parent">The bus it runs into: what is done to that one is done to it.</param>
/// <param name="Level">Decibels while the game's own fader stands at its rest.</param>
/// <param name="Volume">The name by which the game sets its level.</param>
/// <param name="CutOff">The name by which the game sets the frequency above which it is muffled.</param>
/// <param name="Wide">Over 1 moves left and right apart.</param>
/// <param name="Room">How much of it fills the room.</param>
sealed record Fader(string Name, int Parent, float Level, string? Volume, float Rest, string? CutOff, float Wide, float Room);
