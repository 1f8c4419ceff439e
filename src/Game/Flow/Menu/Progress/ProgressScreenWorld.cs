/*
 * Builds and fills the card of one world: a head with picture, name, record and ring, then the
 * faces of its species, then four bars. Build creates the card once and stores its parts in the
 * component's fields. UpdateProgress reads the managers again on each call and leaves its sums in
 * Collected, which the progress page adds up for the whole game. A closed world keeps only its
 * head.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>One world on the progress page: its species, which of them the player has, and how much of the rest is done.</summary>
public sealed class ProgressScreenWorld : Component
{
    /// <summary>
    /// Unknown is how grey the picture of a closed world is.
    /// </summary>
    const float Head = 104, Face = 68, Unknown = 0.9f;

    public Area area = Area.None;
    public Text label = null!, percentageText = null!, longestRunText = null!;
    public Image picture = null!;
    public RingBar ring = null!;
    public GameObject faces = null!, lines = null!, closed = null!;
    public ProgressLine animalsFound = null!, babiesFound = null!, enclosure = null!, hatsUnlocked = null!;

    /// <summary>
    /// Empty until UpdateProgress has run, so whoever adds up the worlds must update each one
    /// first.
    /// </summary>
    internal Collected Collected { get; private set; }

    internal static GameObject Build(Area area)
    {
        var card = Kit.Panel("World" + area, Look.Card, radius: 26).And<Column>(c => (c.Gap, c.Margin) = (12, new(16, 14, 16, 16))).And<FitSize>();
        // Added before the contents are built, because the calls below write the parts they create
        // into its fields.
        var world = card.Add<ProgressScreenWorld>(w => w.area = area);
        return card.With(
            Kit.Box("Head").AsRow(Head).With(
                Kit.Icon("Picture", "lock", Head).At(Left).Is(out world.picture)
                    .With(Kit.Icon("Closed", "lock", Head * 0.6f).At(BottomRight, 4, -4).Is(out world.closed)),
                Kit.Text("Name", "", Theme.Head.At(36), Left).Wide(Top, -12, 46, Head + 18, Head + 10).Is(out world.label),
                Kit.Text("Farthest", "", Theme.Small.At(23), Left).Wide(Bottom, 14, 32, Head + 18, Head + 10).Is(out world.longestRunText),
                Kit.Box("Ring").At(Right, 0, 0, Head, Head).And<RingBar>(static r => r.Width = 18).With(
                    Kit.Text("Percent", "", Theme.Head.At(25)).Fill().Is(out world.percentageText)).Is(out world.ring)),
            Kit.Grid("Faces", 0, Face + 24, 7, Face).And<FitSize>().Is(out world.faces),
            Kit.Grid("Lines", 2, 40, 12).And<FitSize>().Set<Grid>(static g => g.RowGap = 6).With(
                ProgressLine.Build("progressAnimalsFound", "paw", Hue.Green).Is(out world.animalsFound),
                ProgressLine.Build("progressHatsUnlocked", "hat", Hue.Violet).Is(out world.hatsUnlocked),
                ProgressLine.Build("progressEnclosureUpgrades", "hammer", Hue.Gold).Is(out world.enclosure),
                ProgressLine.Build("progressBabiesBred", "heart", Hue.Red).Is(out world.babiesFound)).Is(out world.lines));
    }

    /// <summary>The worlds of the space airship open one by one, and not with the airship.</summary>
    public bool IsAreaUnlocked() => ZooAirshipUpgradeManager.Instance.IsAreaUnlocked(area);

    public void UpdateProgress()
    {
        // Read once, so that the name, picture, faces and bars agree with each other.
        bool open = IsAreaUnlocked();
        var world = WorldManager.Instance.GetWorldMetaByArea(area);
        // The property has the same name as its type: the value on the right comes from the type's
        // static method and is stored in the property.
        var own = Collected = Collected.In(area);
        // A closed world doesn't tell its name. An open one for which no world is found gets an
        // empty name.
        label.Value = open ? world?.areaNameLocalized ?? "" : "???";
        (picture.Sprite, picture.Greyed) = (world?.worldIconSprite, open ? 0 : Unknown);
        // A record is shown even if the world is closed. Without one, an open world names the
        // shortest ride that counts, and a closed world shows nothing.
        longestRunText.Value = BestMetres > 0 ? $"{Texts.Get("HighScoreFlagHint")} {BestMetres:N0} {Texts.Get("Meter")}" : open ? FirstRecord : "";
        animalsFound.Show(own.Found, own.Animals);
        babiesFound.Show(own.Babies, own.PossibleBabies);
        enclosure.Show(own.Upgrades, own.UpgradeSlots);
        hatsUnlocked.Show(own.Hats, own.HatTarget);
        // The things are counted together, so a kind with many of them weighs more. With 3 of 6
        // hats, 1 of 4 babies, 5 of 10 animals and 2 of 5 upgrades it is 11 of 25, or 44 percent.
        int percent = Collected.Percent(own.Hats + own.Babies + own.Found + own.Upgrades, own.HatTarget + own.UpgradeSlots + own.PossibleBabies + own.Animals);
        percentageText.Value = Texts.Format("percent", percent);
        // Uses the rounded number, so the ring is full only when the text says 100.
        ring.Part = percent / 100f;
        (faces.On, lines.On, closed.On) = (open, open, !open);
        // For a closed world no faces are made at all, since their row is hidden.
        faces.Refill(open ? Faces() : []);
    }

    /// <summary>The text for a world without a record. Shorter rides aren't saved, so "0 m" would be wrong.</summary>
    internal static string FirstRecord => $"{Texts.Get("resultsFirstRecord")}{Texts.Get("colon")}{GM.ShortestRecord:N0} {Texts.Get("Meter")}";

    /// <summary>
    /// The number of the area is the index into the list of records. An area beyond its end counts
    /// as 0, which the callers treat as no record.
    /// </summary>
    internal int BestMetres => LevelSpawner.Instance.bestDistances.ElementAtOrDefault((int)area)?.Value ?? 0;

    /// <summary>The faces of the world's species. Those that the player hasn't caught are shadows.</summary>
    IEnumerable<GameObject> Faces()
    {
        // The faces are created only while the caller goes through the result.
        foreach (var species in AnimalManager.Instance.SpeciesOf(area))
        {
            int tamed = ZooManager.Instance.Tamed(species), all = species.GetVariantCountWithoutDoNotCountUnlessCapturedAnimal(false);
            var face = Kit.Icon("Face", "paw", Face);
            // The first variant stands for the whole species, so a species needs at least one. A
            // single tamed animal is enough to make the face known.
            AnimalFace.Show(face.Get<Image>()!, species.animalVariantsMeta[0], known: tamed > 0);
            // With 4 of 6 variants the face has "4/6" below it, and from 6 on a tick. The
            // comparison also covers a count above the total.
            yield return Kit.Box(species.genusName.Name).With(face.At(Top),
                tamed >= all ? Kit.Tick("All", 28).At(Bottom) : Kit.Text("Skins", $"{tamed}/{all}", Theme.Head.At(20).In(Theme.QuietInk)).Wide(Bottom, 0, 26));
        }
    }
}
