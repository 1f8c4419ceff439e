namespace Trovano;

/// <summary>The picture book of the animals: each alone with its moves and skins, and all side by side.</summary>
sealed class AnimalScenes : Scenes
{
    const float FromTheFront = 148, FromBehind = 20, FromTheSide = 90;

    // What the move is called, its state, its most telling moment, and how high it leaves the ground for the animal's size.
    static readonly (string Name, string State, float Moment, float Height)[] moves =
        [("gallop", "running", 0.42f, 0), ("buck", "3D_buck", 0.62f, 0.12f), ("jump", "leaping", 0.5f, 0.5f)];

    static readonly TextStyle label = Theme.Head.At(23);

    static string[] All => AnimalLook.All;
    static string[] OfTheSavannah => ["buffalo", "zebra", "elephant", "lion", "ostrich", "vulture", "horse", "giraffe", "alligator"];

    [Scene(ForEach = nameof(All))]
    void Portrait(string species)
    {
        var page = Open(720, 1280);
        page.Caption(NameOf(species), new(360, 52), Theme.Head.At(52), wide: 680);
        var front = PutPair(page, species, new(360, 396), new(690, 300), colour: 0);
        foreach (string trigger in (string[])["isWalking", "isSpecial", "isHappy", "isResetIdle"]) Step(trigger, () => front.Get<Animator>()!.SetTrigger(trigger));

        page.Plinth(new(360, 716), 690, 130, colour: 1);
        for (int i = 0; i < moves.Length; i++)
        {
            var at = new Vector2(135 + i * 225, 716);
            PutMoving(page, species, i, moves[i].Moment, at, new(180, 130));
            page.Caption(moves[i].Name, at + new Vector2(0, 72), label);
        }

        string[] skins = AnimalLook.Skins(species);
        int columns = (skins.Length + 1) / 2;
        float wide = 690f / Math.Max(3, columns);
        for (int i = 0; i < skins.Length; i++)
        {
            var at = new Vector2(360 + (i % columns - (columns - 1) / 2f) * wide, 955 + i / columns * 232);
            page.Plinth(at, wide - 26, 150, colour: 2 + i);
            page.Put(AnimalLook.Build(species, skins[i]), at + new Vector2(0, 4), FromTheFront, new(wide - 56, 140), sizedAs: front);
            page.Caption(NameOf(species, skins[i]), at + new Vector2(0, 74), label, wide - 10);
        }
    }

    /// <summary>A strip of film for each move.</summary>
    [Scene(ForEach = nameof(OfTheSavannah))]
    void Moves(string species)
    {
        const int frames = 8;
        float[] grounds = [200, 480, 800];
        var page = Open(1760, 900, pitchDegrees: 12);
        for (int row = 0; row < moves.Length; row++)
        {
            float ground = grounds[row];
            page.Plinth(new(880, ground), 2100, 150, colour: row + 1);
            page.Caption(moves[row].Name, new(880, ground + 62), Theme.Head);
            // A stride comes round again; the others are shown from their first moment to their last.
            float steps = row == 0 ? frames : frames - 1;
            for (int frame = 0; frame < frames; frame++) PutMoving(page, species, row, MathF.Min(frame / steps, 0.99f), new(135 + frame * 213, ground), new(156, 160));
        }
    }

    [Scene]
    void Savannah()
    {
        var page = Open(1560, 1200);
        for (int i = 0; i < OfTheSavannah.Length; i++)
        {
            var (species, at) = (OfTheSavannah[i], new Vector2(270 + i % 3 * 510, 255 + i / 3 * 390));
            PutPair(page, species, at, new(484, 235), colour: i + i / 3);
            page.Caption(NameOf(species), at + new Vector2(0, 112), Theme.Head);
        }
    }

    /// <summary>One that faces us, which is returned, and one as its rider sees it, on a plinth.</summary>
    static GameObject PutPair(Showcase page, string species, Vector2 at, Vector2 room, int colour)
    {
        page.Plinth(at, room.X, room.X * 0.62f, colour);
        var shape = AnimalLook.Shape(species);
        if (shape.Gait == Gait.Fly)
        {
            // Wings need the width, so one flies above the other.
            page.Put(AnimalLook.Build(species), at - room * new Vector2(0.22f, 0), FromBehind, room * new Vector2(0.52f, 0.7f), lifted: room.Y * 0.3f);
            return page.Put(AnimalLook.Build(species), at + room * new Vector2(0.15f, 0.2f), FromTheFront, room * new Vector2(0.62f, 0.8f));
        }
        var aside = new Vector2(room.X * 0.21f, 0);
        float afloat = shape.Hover > 0 ? room.Y * 0.08f : 0;
        page.Put(AnimalLook.Build(species), at + aside, FromBehind, room * new Vector2(0.37f, 0.95f), afloat);
        return page.Put(AnimalLook.Build(species), at - aside, FromTheFront, room * new Vector2(0.43f, 1), afloat);
    }

    Showcase Open(int width, int height, float pitchDegrees = 24)
    {
        Size = (width, height);
        var page = new Showcase(Camera, new(width, height), pitchDegrees);
        Show(page.Models);
        Show(page.Captions);
        return page;
    }

    static void PutMoving(Showcase page, string species, int move, float moment, Vector2 at, Vector2 box)
    {
        // A raised wing stands above all that the bird at rest takes up.
        if (AnimalLook.Shape(species).Gait == Gait.Fly) box *= 0.75f;
        float lifted = moves[move].Height * box.Y * Wave.Hill(moment);
        var animal = page.Put(AnimalLook.Build(species), at, FromTheSide, box, lifted).Get<Animator>()!;
        animal.Controller = AnimalMoves.InTheRun(species);
        animal.SetFloat("runAnimScale", 1);
        animal.Play(moves[move].State, time: moment);
        animal.Speed = 0;
    }

    static string NameOf(string species) => EnglishOf(species).Name;

    static string NameOf(string species, string skin) =>
        AnimalLook.Wear(species, skin) is { } worn ? worn.Texts.GetValueOrDefault("en")?.Name ?? skin : EnglishOf(species).Skin ?? NameOf(species);

    /// <summary>Never the texts of the species that it is built like.</summary>
    static SpeciesTexts EnglishOf(string species) =>
        AnimalLook.Shape(species) is var file && file.Texts.GetValueOrDefault("en") is { } told && !Content.Inherits(file, told)
            ? told
            : SpeciesTexts.CalledAs(GenusName.Parse(species));
}
