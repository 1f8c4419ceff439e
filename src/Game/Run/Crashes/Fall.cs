namespace Trovano;

/// <summary>How a ride can end. Each has its texts: "fallNobody" says what happened, "fallNobodyAdvice" helps for the next ride.</summary>
public enum FallCause { Thing, Animal, Wall, Nobody, Missed, Depths, Eaten, Burnt, Struck, Dark }

/// <summary>What ended a ride, for the results screen and for the report.</summary>
/// <param name="How">The cause in a word or two, for the report.</param>
/// <param name="Whom">The animal that did it, or that got away.</param>
/// <param name="Thing">The thing that did it, and the place it belongs to.</param>
public sealed record Fall(FallCause Cause, string How, AnimalVariantMetaBase? Whom = null, (string Place, string Zone, string Prop)? Thing = null)
{
    /// <summary>Two animals that overlap by less than this share of the narrower one have only grazed each other.</summary>
    const float Graze = 1 / 3f;

    /// <summary>The player has caught no animal in this ride because he always jumped off too soon. The advice is then about that.</summary>
    public bool NeverHeldOn { get; init; }

    /// <summary>In the hunt for a boss: how it is caught. No other advice helps there.</summary>
    public string? Trick { get; init; }

    /// <param name="reason">The reason that the crash methods of <see cref="Player"/> give, such as "FELL" or "HIT_ANIMAL".</param>
    /// <param name="culprit">What the player ran into, or what caught him.</param>
    public static Fall Of(string reason, GameObject? culprit, Animal? steed) => OxygenManager.Instance.IsDark
        ? new(FallCause.Dark, "dark") : ByDaylight(reason, culprit, steed);

    static Fall ByDaylight(string reason, GameObject? culprit, Animal? steed) => reason switch
    {
        "CAUGHT_NOBODY" when Player.Instance.landingRange.Live?.GotAway is { } missed => new(FallCause.Missed, "nobody to land on", missed),
        "CAUGHT_NOBODY" => new(FallCause.Nobody, "nobody to land on"),
        "FELL" or "LEFT_BEHIND" => new(FallCause.Depths, "depths"),
        "EATEN" => new(FallCause.Eaten, "eaten", (culprit?.Get<Animal>() ?? steed)?.animalVariantMeta),
        Player.Burnt => new(FallCause.Burnt, "burnt"),
        "HIT_ANIMAL" when culprit?.Get<Animal>() is { } other =>
            new(FallCause.Animal, steed is null ? "animal ahead" : HowTheyMet(steed, other), other.animalVariantMeta),
        "STRUCK" => new(FallCause.Struck, "struck"),
        // A gate stands across the track, not at its edge: the advice to keep away from the walls would be wrong.
        _ when culprit?.Get<Obstacle>() is { isEdge: true, isArch: false } => new(FallCause.Wall, "wall"),
        _ => new(FallCause.Thing, "thing", Thing: culprit is null ? null : PlaceOf(culprit)),
    };

    static string HowTheyMet(Animal steed, Animal other)
    {
        if (steed.frontCollider is not { } breast || other.boxCollider is not { } body) return "animal ahead";
        var (mine, theirs) = (breast.Bounds, body.Bounds);
        float overlap = MathF.Min(mine.Max.X, theirs.Max.X) - MathF.Max(mine.Min.X, theirs.Min.X);
        return theirs.Min.Z < mine.Min.Z ? "animal beside" : overlap < Graze * MathF.Min(mine.Size.X, theirs.Size.X) ? "animal grazed" : "animal ahead";
    }

    static (string, string, string)? PlaceOf(GameObject thing)
    {
        var plan = WorldPlan.Of(LevelSpawner.Instance.LoadedArea.ToString());
        string prop = thing.Name.Replace("(Clone)", "");
        return SceneryStore.NamesIn(Place.Named(plan.Place)).Contains(prop) ? (plan.Place, plan.Zones[0], prop) : null;
    }

    public string Words =>
        Whom is { } animal ? Texts.Format("fall" + Cause, Texts.Get(animal.baseAnimalMeta!.LocalizationTermSingular)) : Texts.Get("fall" + Cause);
    public string Advice => Trick ?? (NeverHeldOn && Cause != FallCause.Dark ? Texts.Get("fallTooSoonAdvice") : KeyWords.Find($"fall{Cause}Advice"));

    /// <summary>Null if neither an animal nor a thing is to blame.</summary>
    public Sprite? Picture => Cause == FallCause.Dark ? "bubbles" : Whom is { } animal ? AnimalFace.Of(animal)
        : Thing is var (place, zone, prop) ? Portraits.Of($"thing {place} {prop}", () => FromTheFront(Scenery.Build(place, zone, prop)), whole) : null;

    static readonly PortraitView whole = new(HeadOnly: false);

    /// <summary>Things on a track have their doors and faces on the side from which riders come. Portraits are taken, and lit, from the other one.</summary>
    static GameObject FromTheFront(GameObject thing)
    {
        thing.LocalEuler = new(0, 180, 0);
        return thing;
    }
}
