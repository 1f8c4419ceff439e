/*
 * Poses built steeds in their animations and measures, corner by corner, where a rider sits on
 * them. Skin works out the posed mesh from the two joints of every vertex, and both tests read its
 * output: one looks for a point inside of the rider's head, the other for a triangle under the
 * seat. An animator is given its state and time, then stopped with Speed 0, and one frame has to
 * run before joints and the playerJoint can be read.
 */
namespace Game.Tests.Look;

public class SeatTests : FreshGame
{
    /// <summary>Half the size of a rider's head. What comes nearer to its middle than this share of it goes right through the face.</summary>
    static readonly Vector3 skull = new(0.425f, 0.385f, 0.385f);
    const float Face = 0.4f;

    [Fact]
    public void Nobody_rides_with_his_head_inside_of_his_steed()
    {
        // Holds the meshes that were already tried. Skins that share a mesh differ in nothing that
        // could hit the head, so only the first of them is posed, and a failure names that first
        // skin.
        var known = new HashSet<Mesh>();
        var wrong = new List<string>();
        foreach (var (species, skin) in Steeds())
        {
            var steed = Scene.Add(AnimalLook.Build(species, skin));
            // Most skins only have other colours.
            if (known.Add(steed.Get<MeshRenderer>()!.Mesh!))
            {
                // A named skin may bring a body of its own. Shape and moves have to go by that
                // body, and the species is used only where there is none.
                string body = NamedSkins.Find(skin)?.Body ?? species;
                PetAge.Shape(steed, AnimalLook.Shape(body), skin);
                // On a ride pets of all ages are as large as others.
                steed.LocalScale = Vector3.One;
                if (HeadIsHit(steed, body)) wrong.Add(skin);
            }
            steed.DestroyNow();
        }
        Assert.Empty(wrong);
    }

    /// <summary>On a steed that rears he slides back, and a penguin always stands upright: he used to float behind its tail.</summary>
    [Theory, InlineData("penguin", "running"), InlineData("gorilla", "leaping")]
    public void Nobody_slides_off_the_back_of_his_steed(string species, string state)
    {
        const int moments = 5;
        var steed = Scene.Add(AnimalLook.Build(species));
        var moves = steed.Get<Animator>()!;
        moves.Controller = AnimalMoves.InTheRun(species);
        for (int i = 0; i < moments; i++)
        {
            moves.SetFloat("runAnimScale", 1);
            moves.Play("saddled");
            moves.Play(state, time: i / (float)moments);
            moves.Speed = 0;
            Frames(1);
            var seat = steed.Find("playerJoint")!.Position;
            // Skin yields corner, middle, corner, middle, so the even places are the bare corners,
            // and every three of those are one triangle.
            Assert.Contains(Skin(steed).Where(static (_, i) => i % 2 == 0).Chunk(3), side => IsRightBelow(side, seat));
        }
    }

    /// <summary>
    /// Looks at triangle and seat from above. The seat lies within the triangle when it is on the
    /// same side of all three edges, whichever way round they run: 1 + 1 + 1 or -3. On an edge one
    /// sign is 0, so that does not count. Then one corner has to be within 0.5 of the seat's
    /// height, above or below.
    /// </summary>
    static bool IsRightBelow(Vector3[] side, Vector3 seat)
    {
        const float near = 0.5f;
        int turns = Side(0, 1) + Side(1, 2) + Side(2, 0);
        return Math.Abs(turns) == 3 && side.Min(corner => MathF.Abs(corner.Y - seat.Y)) < near;

        int Side(int from, int to) => MathF.Sign(
            (side[to].X - side[from].X) * (seat.Z - side[from].Z) - (side[to].Z - side[from].Z) * (seat.X - side[from].X));
    }

    /// <summary>
    /// Yields the skins of all species, then the named ones. A named animal in freeAnimals is
    /// yielded once for every level from 1 to PetAge.Oldest, since its skin depends on the level.
    /// </summary>
    static IEnumerable<(string Species, string Skin)> Steeds() => AnimalLook.All.SelectMany(static species => AnimalLook.Skins(species).Select(skin => (species, skin)))
        .Concat(GenusName.Groups.SelectMany(NamedSkins.Of).SelectMany(static place => EvolutionDataController.freeAnimals.Contains(place.Name)
            ? Enumerable.Range(1, PetAge.Oldest).Select(level => (place.Species, PetAge.At(place.Name, level)))
            : [(place.Species, place.Name)]));

    static bool HeadIsHit(GameObject steed, string body)
    {
        const int moments = 4;
        var rider = Scene.Add(new GameObject("rider").With(RiderLook.Build()).And<Animator>(a => a.Controller = RiderMoves.On(body)));
        steed.Get<Animator>()!.Controller = AnimalMoves.InTheRun(body);
        bool isHit = false;
        for (int i = 0; i < moments && !isHit; i++)
        {
            foreach (var (who, state) in (ReadOnlySpan<(GameObject, string)>)[(steed, "running"), (rider, "riding")])
            {
                var moves = who.Get<Animator>()!;
                moves.SetFloat("runAnimScale", 1);
                moves.SetBool("isRunning", true);
                moves.Play("saddled");
                moves.Play(state, time: i / (float)moments);
                moves.Speed = 0;
            }
            Frames(1);
            // The joint has moved with the frame just run, so the rider is put on it only now, and
            // before Skin is read, as the measuring uses his position.
            rider.Position = steed.Find("playerJoint")!.Position;
            // Dividing by skull turns the head into a ball of radius 1. With Face at 0.4 a corner
            // hits if it is nearer than 0.17 sideways (0.425 * 0.4) or 0.154 along the other two
            // axes.
            isHit = Skin(steed).Any(corner => (IntoHead(rider, corner) / skull).Length() < Face);
        }
        rider.DestroyNow();
        return isHit;
    }

    /// <summary>The corners of the steed as it stands now, and the middles of all edges.</summary>
    static IEnumerable<Vector3> Skin(GameObject steed)
    {
        var joints = steed.Get<Rig>()!.Joints.ToArray();
        var (vertices, indices) = steed.Get<MeshRenderer>()!.Mesh!.Data;
        var corners = Array.ConvertAll(vertices, v => steed.ToWorld(Vector3.Lerp(
            Vector3.Transform(v.Position, joints[v.JointA]), Vector3.Transform(v.Position, joints[v.JointB]), v.Weight)));
        for (int i = 0; i < indices.Length; i++)
        {
            // The third corner of a triangle is joined to its first again: for i = 5 the next one
            // is 3, not 6, which would belong to another triangle.
            var (corner, next) = (corners[indices[i]], corners[indices[i % 3 == 2 ? i - 2 : i + 1]]);
            yield return corner;
            yield return (corner + next) / 2;
        }
    }

    /// <summary>
    /// Takes a place in the world back through the body and the inverse of the posed head joint,
    /// then subtracts the middle of the head. The result is the distance from that middle in the
    /// head's own axes, however he leans.
    /// </summary>
    static Vector3 IntoHead(GameObject rider, Vector3 place)
    {
        var body = rider.Find("offset/ctrl_main")!;
        Matrix4x4.Invert(body.Get<Rig>()!.Joints[(int)Joint.Head], out var resting);
        return Vector3.Transform(body.ToLocal(place), resting) - PeopleLook.FigureOf(PeopleLook.Read("rider")).Head;
    }
}
