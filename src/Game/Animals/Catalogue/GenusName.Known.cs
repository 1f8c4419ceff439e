/*
 * Gives the species and groups that code refers to a fixed name and number. Each call passes only
 * the number, and CallerMemberName adds the name of the field, so horse = new(0) holds "horse" and
 * 0. Find and Parse reach these fields by reflection under that same name, so renaming a field
 * changes both the value and what a look-up finds.
 */
namespace Trovano;

// The species that the code or the publisher's tables name. A new species needs no line here.
public readonly partial record struct GenusName
{
    /// <summary>
    /// The numbers have gaps, such as 31, 74 and 75, so they are not positions in a list. They stay
    /// below 1000, from where IsGroup takes a value for a group.
    /// </summary>
    public static readonly GenusName
        horse = new(0), ostrich = new(1), zebra = new(2), elephant = new(3), lion = new(4), vulture = new(5), buffalo = new(6),
        giraffe = new(7), alligator = new(8), human = new(9), boar = new(10), hippo = new(11), gorilla = new(12),
        toucan = new(13), tiger = new(14), rhino = new(15), goat = new(16), llama = new(17), bear = new(18), wolf = new(19),
        moose = new(20), eagle = new(21), yak = new(22), sheep = new(23), kangaroo = new(24), dropbear = new(25), emu = new(26),
        camel = new(27), wombat = new(28), flyingfox = new(29), reindeer = new(30), dragon = new(32), nian = new(33),
        seal = new(34), penguin = new(35), walrus = new(36), rabbit = new(37), owl = new(38), fox = new(39), polarbear = new(40),
        parasaurolophus = new(41), raptor = new(42), trex = new(43), triceratops = new(44), pterodactyl = new(45),
        brontosaurus = new(46), ankylosaurus = new(47), stegosaurus = new(48), pegasus = new(49), greekdragon = new(50),
        griffin = new(51), hydra = new(52), phoenix = new(53), minotaur = new(54), deer = new(55), turtle = new(56),
        ant = new(57), pillbug = new(58), spider = new(59), grasshopper = new(60), beetle = new(61), centipede = new(62),
        dragonfly = new(63), butterfly = new(64), dimetrodon = new(65), chinesehorse = new(66), monkey = new(67), panda = new(68),
        crane = new(69), chinesedragon = new(70), pangolin = new(71), rooster = new(72), kirin = new(73), squid = new(76),
        shark = new(77), clownfish = new(78), crab = new(79), mantaray = new(80), whale = new(81), dolphin = new(82),
        trout = new(83), swordfish = new(84), octopus = new(85), eel = new(86), pufferfish = new(87), seahorse = new(88);

    /// <summary>Not species, but groups that hold animals of any kind.</summary>
    public static readonly GenusName
        standalone = new(1000), vip = new(1001), epic = new(1002), evolution = new(1003), custom = new(1004);

    /// <summary>
    /// The default value skips the constructor and leaves both fields null; Name then gives "none"
    /// and Number gives -1, so IsGroup is false.
    /// </summary>
    public static readonly GenusName none = default;
}
