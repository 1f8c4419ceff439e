namespace Trovano;

// For species that leap: they smash everything on which they come down.
public partial class Animal
{
    static readonly PerGame<List<Collider>> below = new(static () => []);

    /// <summary>Smashes everything in a box, which is given by its middle and half its size.</summary>
    /// <param name="coins">Coins for each thing or animal that is hit.</param>
    protected void FlattenAll(Vector3 middle, Vector3 half, Layers of, float coins = 0)
    {
        Physics.OverlapBox(middle, half, below.Value, of);
        // A copy, because an obstacle that explodes uses the same list for its own search.
        var hit = below.Value.ToArray();
        below.Value.Clear();
        foreach (var collider in hit)
        {
            if (collider.Get<Animal>() is { } animal && animal != this)
            {
                var at = animal.Position;
                Flatten(animal);
                DropCoins(coins, at);
            }
            else if (collider.Get<Obstacle>() is { isEdge: false, smashed: false, justScenery: false } thing)
            {
                SmashObstacle(thing);
                DropCoins(coins, thing.Position);
            }
        }
    }

    protected virtual void Flatten(Animal other) => SmashAnimal(other, wasSmashedByPlayer: state == AnimalState.ridden);

    /// <summary>The monster of a festival is too big to be smashed. It is only pushed back.</summary>
    protected static bool IsTooBigToFlatten(Animal other) => other.Genus == GenusName.nian;

    protected Vector3 Ahead(float metres) => Position + Vector3.Transform(new(0, 0, metres), Object.Rotation);

    /// <summary>Throws the rider off in the direction that the animal looks. A rider who has only just landed stays on.</summary>
    protected void ThrowClear(bool crashed)
    {
        var rider = Player.Instance;
        if (rider.IsSettling) return;
        rider.Run(rider.Jump(Object.Euler.Y, crashed, ignoreJumpOverride: false, isSuperJump: false));
        Puff(rider.effectMountedCrash, rider.Position);
    }
}
