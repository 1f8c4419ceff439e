namespace Engine.Sound;

/// <summary>One bus of the desk, with the settings that the game can change.</summary>
/// <param name="Parent">The bus that this one runs into. Whatever is done to that bus affects this one too.</param>
/// <param name="Level">The volume in decibels while the game's setting is at Rest.</param>
/// <param name="Volume">The name by which the game sets the volume.</param>
/// <param name="CutOff">The name by which the game sets the frequency above which the bus is muffled.</param>
/// <param name="Wide">Above 1 it moves left and right farther apart.</param>
/// <param name="Room">How much echo of the room its sounds have.</param>
sealed record Fader(string Name, int Parent, float Level, string? Volume, float Rest, string? CutOff, float Wide, float Room);
