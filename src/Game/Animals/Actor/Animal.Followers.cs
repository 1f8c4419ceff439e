/*
 * Takes followers from the pools, ties them to this animal and lists them until they are returned.
 */
namespace Trovano;

public partial class Animal
{
    public List<AnimalFollower> animalFollowerList = [];

    public void AttachFollower(AnimalFollower template)
    {
        var follower = Pools.Take(template.Object, Position).Get<AnimalFollower>()!;
        follower.SetTarget(this);
        animalFollowerList.Add(follower);
    }

    public void ClearFollower()
    {
        foreach (var follower in animalFollowerList) Pools.Return(follower.Object);
        // Otherwise the next call would return the same objects again.
        animalFollowerList.Clear();
    }
}
