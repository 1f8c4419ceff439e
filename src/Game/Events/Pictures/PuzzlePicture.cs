namespace Trovano;

/// <summary>A picture of the festival: its pieces, and the animal that steps out of it when it is full.</summary>
public sealed class PuzzlePicture
{
    readonly CloudInt own;
    readonly CloudBool alive;
    readonly SpecialEventExchangeData about;

    public PuzzlePicture(string eventId, SpecialEventExchangeData about)
    {
        this.about = about;
        AnimalId = about.rewardId.Split(RewardInfo.Or)[0];
        string key = $"SpecialEventPuzzle_{eventId}_{AnimalId}";
        (own, alive) = (new(key, PersistenceType.HighestAndLatest), new(key + "_alive", false, PersistenceType.Highest));
    }

    public string AnimalId { get; }
    public AnimalVariantMeta? Animal => AnimalManager.Instance.GetAnimalVariant(AnimalId);

    /// <summary>The world where the picture's animal lives.</summary>
    public string World => (Animal?.baseAnimalMeta?.area ?? Area.Savannah).ToString();

    public int Pieces => about.cost;
    public string RewardId => about.rewardId;

    /// <summary>The animal, or another reward in its place if the player owns the animal already.</summary>
    public RewardInfo? Reward => about.Reward;

    /// <summary>Pieces that were given for this picture alone. All others fit wherever one is missing.</summary>
    public int Own { get => own.Value; set => own.Value = value; }

    public int Missing => Math.Max(0, Pieces - Own);

    /// <summary>How many pieces lay in their place when the player last looked.</summary>
    internal int Seen;

    /// <summary>True once the picture's animal has moved in.</summary>
    public bool IsAlive { get => alive.Value; set => alive.Value = value; }
}
