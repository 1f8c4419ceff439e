namespace Trovano;

/// <summary>The picture book of the animals: each alone with its moves and skins, and all side by side.</summary>
sealed class AnimalScenes : Scenes
{
    const float FromTheFront = 148, FromBehind = 14, FromTheSide = 90;

    // What the move is called, its state, its most telling moment, and how high it leaves the ground for the animal's size.
    static readonly (string Name, string State, float Moment, float Height)[] moves =
        [("gallop", "running", 0.42f, 0), ("buck", "3D_buck", 0.62f, 0.12f), ("jump", "leaping", 0.3f, 0.35f)];

    static string[] All => AnimalLook.All;
    static string[] OfTheSavannah => ["buffalo", "zebra", "elephant", "lion", "ostrich", "vulture", "horse", "giraffe", "alligator"];

    [Scene(ForEach = nameof(All))]
    void Portrait(string species)
    {
        var page = Open(720, 1280);
        page.Caption(NameOf(species), new(360, 52), Theme.Head.At(52), wide: 680);
        page.Plinth(new(360, 412), 690, 300, colour: 0);
        var front = page.Put(AnimalLook.Build(species), new(205, 420), FromTheFront, new(310, 320)).Get<Animator>()!;
        page.Put(AnimalLook.Build(species), new(535, 420), FromBehind, new(270, 320));
        foreach (string trigger in (string[])["isWalking", "isSpecial", "isHappy", "isResetIdle"]) Step(trigger, () => front.SetTrigger(trigger));

        page.Plinth(new(360, 716), 690, 130, colour: 1);
        for (int i = 0; i < moves.Length; i++)
        {
            var at = new Vector2(135 + i * 225, 716);
            PutMoving(page, species, i, moves[i].Moment, at, new(185, 150));
            page.Caption(moves[i].Name, at + new Vector2(0, 72), Theme.Small);
        }

        string[] skins = AnimalLook.Skins(species);
        int columns = (skins.Length + 1) / 2;
        float wide = 690f / Math.Max(3, columns);
        for (int i = 0; i < skins.Length; i++)
        {
            var at = new Vector2(360 + (i % columns - (columns - 1) / 2f) * wide, 955 + i / columns * 232);
            page.Plinth(at, wide - 26, 150, colour: 2 + i);
            page.Put(AnimalLook.Build(species, skins[i]), at + new Vector2(0, 4), FromTheFront, new(wide - 50, 150));
            page.Caption(NameOf(species, skins[i]), at + new Vector2(0, 74), Theme.Small, wide - 10);
        }
    }

    /// <summary>A strip of film for each move.</summary>
    [Scene(ForEach = nameof(OfTheSavannah))]
    void Moves(string species)
    {
        const int frames = 8;
        var page = Open(1600, 840, pitchDegrees: 12);
        for (int row = 0; row < moves.Length; row++)
        {
            float ground = 235 + row * 270;
            page.Plinth(new(800, ground), 1760, 150, colour: row + 1);
            for (int frame = 0; frame < frames; frame++) PutMoving(page, species, row, (frame + 0.5f) / frames, new(107 + frame * 198, ground), new(168, 170));
        }
    }

    [Scene]
    void Savannah()
    {
        var page = Open(1440, 1200);
        for (int i = 0; i < OfTheSavannah.Length; i++)
        {
            var (species, at) = (OfTheSavannah[i], new Vector2(245 + i % 3 * 475, 270 + i / 3 * 390));
            page.Plinth(at, 455, 250, colour: i + i / 3);
            page.Put(AnimalLook.Build(species), at + new Vector2(-95, 4), FromTheFront, new(220, 235));
            page.Put(AnimalLook.Build(species), at + new Vector2(115, 4), FromBehind, new(190, 235));
            page.Caption(NameOf(species), at + new Vector2(0, 104), Theme.Head);
        }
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
