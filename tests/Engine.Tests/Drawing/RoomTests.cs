/*
 * Lets and frees random stretches of a Room while an array of flags mirrors what is taken, so that
 * an overlap shows at once and a lost piece at the end.
 */
using Engine.Desktop;

namespace Engine.Tests.Drawing;

public class RoomTests
{
    /// <summary>Reserves and frees ranges at random, as the pieces of a long run do.</summary>
    [Fact]
    public void No_stretch_is_let_twice_and_in_the_end_all_is_one_again()
    {
        const int size = 1000;
        var (room, dice, isLet) = (new Room(size), new Dice(1), new bool[size]);
        var tenants = new List<(int Start, int Length)>();
        for (int i = 0; i < 2000; i++)
        {
            int length = dice.Range(0, 90);
            // A length below 90 fits into an empty room of 1000, so when there is no space at
            // least one tenant is there to move out.
            if (room.Has(length)) MoveIn(room.Take(length), length);
            else MoveOut(dice.Range(0, tenants.Count));
        }
        while (tenants.Count > 0) MoveOut(0);
        // Holds only if the freed neighbours have been joined into a single stretch.
        Assert.True(room.Has(size));

        void MoveIn(int start, int length)
        {
            Assert.DoesNotContain(true, isLet[start..(start + length)]);
            Array.Fill(isLet, true, start, length);
            tenants.Add((start, length));
        }

        void MoveOut(int tenant)
        {
            var (start, length) = tenants[tenant];
            room.Give(start, length);
            Array.Fill(isLet, false, start, length);
            tenants.RemoveAt(tenant);
        }
    }
}
