namespace Trovano;

/// <summary>All animals in pictures: each alone with its moves and skins, and all side by side.</summary>
sealed class AnimalScenes : ShowcaseScenes
{
    const float FromTheFront = 148, FromBehind = 20, FromTheSide = 104, FromAboveTheWing = 128;

    // For each move its caption, the animator's state, the best moment for a picture, and how high the animal is then, as a share of its size.
    static readonly (string Name, string State, float Moment, float Height)[] moves =
        [("gallop", "running", 0.42f, 0), ("buck", "3D_buck", 0.62f, 0.12f), ("jump", "leaping", 0.5f, 0.5f)];

    static readonly TextStyle label = Theme.Head.At(23);

    static string[] All => [.. AnimalLook.All, .. NamedSkins.WithOwnShape];
    static string[] OfTheSavannah => ["buffalo", "zebra", "elephant", "lion", "ostrich", "vulture", "horse", "giraffe", "alligator"];
    static string[] Filmed => [.. OfTheSavannah, .. NamedSkins.WithOwnShape];

    [Scene(ForEach = nameof(All))]
    void Portrait(string species)
    {
        var page = Open(720, 1280);
        page.ChoosePaperFor(CoatOf(species));
        page.Caption(NameOf(species), new(360, 52), Theme.Head.At(52), wide: 680);
        var front = PutPair(page, species, new(360, 396), new(690, 300), colour: 0);
        foreach (string trigger in (string[])["isWalking", "isSpecial", "isHappy", "isResetIdle"])
            Step(trigger, () => front.Get<Animator>()!.SetTrigger(trigger));

        page.Plinth(new(360, 716), 690, 130, colour: 1);
        for (int i = 0; i < moves.Length; i++)
        {
            var at = new Vector2(135 + i * 225, 716);
            PutMoving(page, species, i, moves[i].Moment, at, new(170, 130));
            page.Caption(NameOfMove(species, i), at + new Vector2(0, 72), label);
        }

        string[] skins = NamedSkins.Find(species) is null ? AnimalLook.Skins(species) : [species];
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
    [Scene(ForEach = nameof(Filmed))]
    void Moves(string species)
    {
        const int width = 1760, margin = 24;
        // Long animals get fewer pictures, or each would be tiny. They also need less height.
        var (frames, high) = AnimalLook.Shape(species).Gait == Gait.Sprawl ? (5, 150) : (6, 220);
        float wide = (width - 2f * margin) / frames;
        int[] grounds = [high + 45, 2 * high + 200, 3 * high + 410];
        var page = Open(width, grounds[^1] + 110, pitchDegrees: 14);
        page.ChoosePaperFor(CoatOf(species));
        int[] colours = Showcase.ColoursAgainst(CoatOf(species));
        for (int row = 0; row < moves.Length; row++)
        {
            float ground = grounds[row];
            page.Plinth(new(width / 2, ground), 2100, 220, colours[row]);
            page.Caption(NameOfMove(species, row), new(width / 2, ground + 72), Theme.Head);
            for (int frame = 0; frame < frames; frame++)
            {
                float middle = frame + 0.5f;
                // A run repeats itself, so it can begin at 0. The other moves begin and end in a resting pose, which isn't worth a picture.
                float moment = (row == 0 ? frame : middle) / frames;
                PutMoving(page, species, row, moment, new(margin + middle * wide - 8, ground), new(wide * 0.76f, high));
            }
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

    /// <summary>Each with its nose on the ground, and not in it.</summary>
    [Scene]
    void AtTheirGrass()
    {
        const int columns = 9, cell = 210;
        string[] eaters = [.. AnimalLook.All.Where(static species => AnimalLook.Shape(species) is { Head: not null, Legs.Length: > 0, Afloat: false })];
        var page = Open(columns * cell, (eaters.Length + columns - 1) / columns * cell, pitchDegrees: 10);
        for (int i = 0; i < eaters.Length; i++)
        {
            var at = new Vector2((i % columns + 0.5f) * cell, (i / columns + 0.75f) * cell);
            page.Plinth(at, cell - 14, 80, colour: i);
            Freeze(page.Put(AnimalLook.Build(eaters[i]), at, FromTheSide, new(cell * 0.72f, cell * 0.6f)), AnimalMoves.InTheZoo(eaters[i]), "grazing", 0.5f);
        }
    }

    /// <summary>Those that no herd shows: they are given or sold. Each as one meets it, and as its rider sees it.</summary>
    [Scene]
    void OnlyGiven()
    {
        const int columns = 4;
        const float wide = 380, high = 330;
        (string Species, string Name)[] skins = [.. All.SelectMany(static species => AnimalLook.Skins(species).Select(skin => (species, skin)))
            .Where(static skin => IsOnlyGiven(skin.species, skin.skin))];
        var page = Open((int)(columns * wide), (int)((skins.Length + columns - 1) / columns * high) + 40);
        for (int i = 0; i < skins.Length; i++)
        {
            var (species, skin) = skins[i];
            var at = new Vector2(wide / 2 + i % columns * wide, 240 + i / columns * high);
            page.Plinth(at, wide - 30, 170, colour: i);
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
                page.Put(AnimalLook.Build(species, skin), at + new Vector2(side * wide * 0.22f, 0),
                    side < 0 ? FromTheFront : FromBehind, new(wide * 0.4f, 200));
            page.Caption(NameOf(species, skin), at + new Vector2(0, 76), label, wide - 20);
        }
    }

    static bool IsOnlyGiven(string species, string skin)
    {
        var collected = new AnimalVariantMeta();
        AnimalLook.FindSkin(species, skin)?.Collect?.Fill(collected);
        return collected.onlySpawnsIfPurchased;
    }

    /// <summary>Shows an animal twice on a plinth: from the front, and as its rider sees it. Returns the one from the front.</summary>
    static GameObject PutPair(Showcase page, string species, Vector2 at, Vector2 room, int colour)
    {
        page.Plinth(at, room.X, room.X * 0.62f, colour);
        var shape = AnimalLook.Shape(species);
        if (shape.Gait == Gait.Fly)
        {
            // Flying animals need the whole width for their wings, so one is shown above the other.
            page.Put(AnimalLook.Build(species), at - room * new Vector2(0.22f, 0), FromBehind, room * new Vector2(0.52f, 0.7f), lifted: room.Y * 0.3f);
            return page.Put(AnimalLook.Build(species), at + room * new Vector2(0.15f, 0.2f), FromTheFront, room * new Vector2(0.62f, 0.8f));
        }
        var aside = new Vector2(room.X * 0.225f, 0);
        float afloat = shape.Hover > 0 ? room.Y * 0.08f : 0;
        page.Put(AnimalLook.Build(species), at + aside, FromBehind, room * new Vector2(0.33f, 0.95f), afloat);
        return page.Put(AnimalLook.Build(species), at - aside, FromTheFront, room * new Vector2(0.38f, 1), afloat);
    }

    static void PutMoving(Showcase page, string species, int move, float moment, Vector2 at, Vector2 box)
    {
        // From the side a wing would only be a line. When it beats down it needs room below.
        bool flies = AnimalLook.Shape(species).Gait == Gait.Fly;
        float height = moves[move].Height * Wave.Hill(moment), lifted = box.Y * (flies ? 0.25f + height / 2 : height);
        var animal = page.Put(AnimalLook.Build(species), at, flies ? FromAboveTheWing : FromTheSide, flies ? box * new Vector2(1.1f, 0.7f) : box, lifted);
        Freeze(animal, AnimalMoves.InTheRun(species), moves[move].State, moment);
    }

    static string NameOfMove(string species, int move) => move > 0 ? moves[move].Name : AnimalLook.Shape(species).Gait switch
    {
        Gait.Fly => "fly",
        Gait.Swim => "swim",
        Gait.Paddle => "paddle",
        Gait.Biped => "run",
        Gait.Hop => "hop",
        Gait.Scuttle => "scuttle",
        Gait.Slither => "slither",
        _ => moves[move].Name,
    };

    static Colour CoatOf(string species) => AnimalLook.Skin(species, species).Colours[(int)Pigment.Main];

    static string NameOf(string species) => NamedSkins.Find(species) is null ? EnglishOf(species).Name : NameOf(species, species);

    static string NameOf(string species, string skin) =>
        AnimalLook.FindSkin(species, skin) is { } worn ? worn.Texts.GetValueOrDefault("en")?.Name ?? skin : EnglishOf(species).Skin ?? NameOf(species);

    /// <summary>The English texts of a species. Never those of the species that it is modelled on.</summary>
    static SpeciesTexts EnglishOf(string species) =>
        AnimalLook.Shape(species) is var file && file.Texts.GetValueOrDefault("en") is { } told && !Content.Inherits(file, told)
            ? told
            : SpeciesTexts.CalledAs(GenusName.Parse(species));
}
