/*
 * Reads the hat files and throws at the first entry that breaks a rule, so one run reports one
 * mistake. Names are compared with the lists of shapes, trims, garments, props and particles that
 * the content offers.
 */
namespace Trovano;

/// <summary>Looks over the collection: a wrong name would show as a bare head.</summary>
static class HatChecks
{
    static readonly string[] places = ["chest", "hip", "leftHand", "rightHand", "leftFoot", "rightFoot"];

    [ContentCheck("Hats/Collection.json")]
    static void Collection(string path)
    {
        var names = new HashSet<string>();
        var shapes = new Dictionary<string, string>();
        foreach (var hat in Content.Read<HatEntry[]>(path))
        {
            if (!names.Add(hat.Name)) throw Content.Wrong(hat, "name", $"there are two hats \"{hat.Name}\"");
            // Hats without a shape skip this, so several of them may look alike.
            if (hat.Shape != "")
            {
                Known("hat shape", hat.Shape, HatLook.All);
                // Shape "a" with trims "b" and "c" gives "a+b+c". The order of the trims counts.
                string whole = string.Join('+', [hat.Shape, .. hat.Trims]);
                // TryAdd keeps the first hat under its key, so the message names the earlier of
                // the two.
                if (!shapes.TryAdd(whole, hat.Name)) throw Content.Wrong(hat, "shape", $"\"{shapes[whole]}\" has the same shape; pin something else to one of them");
            }
            if (hat.Particles != "") Known("kind of particles", hat.Particles, Content.Names("Particles"));
            Known("garment", hat.Cut, Content.Names("People/Garments"));
            foreach (string trim in hat.Trims) Known("trim", trim, Content.Names("People/Trims"));
            foreach (var (place, prop) in hat.Props)
            {
                Known("place for a prop", place, places);
                Known("prop", prop, Content.Names("People/Props"));
            }
            Texts.Require(hat.Name, hat, beginning: "Hat/");

            // Uses the hat of the current round, so that the error points to its entry.
            void Known(string kind, string name, string[] all)
            {
                if (!all.Contains(name)) throw Content.Unknown(kind, name, all, hat);
            }
        }
    }

    /// <summary>
    /// The reading is the whole check: its result is dropped, and only a failure to read matters.
    /// </summary>
    [ContentCheck("Hats/Ranks.json")]
    static void Ranks(string path) => Content.Read<HatRanks>(path);
}
