using System.Collections.Frozen;

namespace Trovano;

/// <summary>Which call an animal has, and how high. A variant with a voice of its own stands in a row of its own.</summary>
public sealed record AnimalVoice(GenusName Genus, string Voice, float Pitch, float BabyPitch, string Variant = "")
{
    static readonly FrozenDictionary<(GenusName, string), AnimalVoice> voices =
        Content.Table<AnimalVoice>("Sound/Voices").ToFrozenDictionary(voice => (voice.Genus, voice.Variant));

    static readonly AnimalVoice none = new(GenusName.none, "BarkEmpty", 1, 1);

    public static AnimalVoice Of(GenusName genus, string animalID) =>
        voices.GetValueOrDefault((genus, animalID)) ?? voices.GetValueOrDefault((genus, "")) ?? none;
}
