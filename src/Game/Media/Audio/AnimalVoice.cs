using System.Collections.Frozen;

namespace Trovano;

/// <summary>An animal's voice, written like "BarkLion 1.25 2": the sound, its pitch, and its pitch for a baby.</summary>
public sealed record AnimalVoice(string Voice, float Pitch, float BabyPitch)
{
    const float Lowest = 0.25f, Highest = 4, UsualBaby = 1.5f;

    /// <summary>The voice of a variant that does not sound like its species.</summary>
    sealed record OfSkin(GenusName Genus, string Variant, string Voice, [Between(Lowest, Highest)] float Pitch, [Between(Lowest, Highest)] float BabyPitch);

    static readonly FrozenDictionary<(GenusName, string), AnimalVoice> ofSkins = Content.Table<OfSkin>("Sound/Voices")
        .ToFrozenDictionary(static skin => (skin.Genus, skin.Variant), static skin => new AnimalVoice(skin.Voice, skin.Pitch, skin.BabyPitch));

    static readonly AnimalVoice silent = new("BarkEmpty", 1, 1);

    public static AnimalVoice Of(GenusName genus, string animalID) => OwnOf(genus, animalID) ?? SpeciesFiles.Of(genus)?.Voice ?? silent;

    public static AnimalVoice? OwnOf(GenusName genus, string animalID) => ofSkins.GetValueOrDefault((genus, animalID));

    [Example("BarkLion 1.25 2")]
    public static AnimalVoice Parse(string text)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length is < 1 or > 3) throw new FormatException($"\"{text}\" is no voice; write one like \"BarkLion 1.25 2\"");
        return new(words[0], Pitch(1, otherwise: 1), Pitch(2, otherwise: UsualBaby));

        float Pitch(int place, float otherwise) => place < words.Length ? Written.Number(words[place], "the pitch", Lowest, Highest) : otherwise;
    }

    [ContentCheck("Sound/Voices.csv")]
    static void Check(string path)
    {
        foreach (var skin in Content.Table<OfSkin>(path))
        {
            Sounds.Require(skin.Voice, skin);
            // A variant may have its voice before it is drawn, but its name must at least be possible for its species.
            if (!skin.Genus.IsGroup && !AnimalLook.IsNamedAsASkin(skin.Variant, skin.Genus.Name))
                throw Content.Unknown("skin", skin.Variant, AnimalLook.Skins(skin.Genus.Name), skin);
        }
    }
}
