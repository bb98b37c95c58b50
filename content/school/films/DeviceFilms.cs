using Content.Gags;
using static Content.Gags.GagWords;
using static Content.SchoolFilms.Doubles;
using Looks = Content.School.Looks;
using Machines = Content.School.Machines;

namespace Content.SchoolFilms;

/// <summary>The punchline of each device. It stands at 0 and looks along z; its own bang comes at the second of the film's hit.</summary>
static class DeviceFilms
{
    /// <summary>He presses his nose to the sparking window, and ends up singed under the spoon.</summary>
    [Template("School/Films/Microwave")]
    static SceneObject Microwave()
    {
        var oven = On(0, 1, 0.1).Around(0.42);
        SceneObject odo = Classmate("Odo", On(0.1, 0, 1.7, 180)),
            tilda = Classmate("Tilda", On(0.95, 0, 1.3, 215)),
            pim = Classmate("Pim", On(0.6, 0, 2, 195)),
            spoon = Thing(Looks.Spoon, (0.1, 2.6, 1.9), 1.2).Hidden(),
            door = Thing(Machines.MicrowaveDoor, (0, 0.76, 0.3)).Hidden();
        return Film(
                7.4,
                At(0, Insert(oven).From(25, above: 10), AllPlay("kid_stare", odo, tilda, pim)),
                At(1, Wide(oven).From(85), Walks((0.1, 0, 0.68), 0.8, "kid_stroll")),
                At(1.8, Plays("kid_curious2"), Reaches(Bone.LeftHand, On(0.34, 0.85, 0.34)), Reaches(Bone.RightHand, On(-0.14, 0.85, 0.34))),
                At(2.1, Medium(oven).From(80)),
                At(2.5, Plays("kid_curious2+face:m_shock"), AllPlay("child_caught", tilda, pim)),
                At(3, Wide(oven, On(0.1, 1.2, 2).Around(0.4)).From(70), Shake(5), Flash(seconds: 0.12), LetsGo(Bone.LeftHand, 0), LetsGo(Bone.RightHand, 0)),
                At(3, Flies(door, (-0.9, 0.05, 1.3), 1, arc: 1.3, spin: 450), Gets(odo, Looks.Singed), Gets(tilda, Looks.Singed), Gets(pim, Looks.Singed)),
                At(3, IsTossed(odo, On(0.1, 0, 1.9), 1.2), IsTossed(tilda, On(1.05, 0, 1.3, -10), 1.1), IsTossed(pim, On(-0.75, 0, 1.6, 15), 1.3, arc: 1)),
                At(4.4, Wide(oven, BoneOf(tilda, Bone.Head), BoneOf(pim, Bone.Head)).From(-12), Wears(Trace.Smoke)),
                At(5.4, Medium().From(-10).Room(1.5), LandsOnHisHead(spoon, "desk_bell", above: 0.5))
            )
            .Starring(odo);
    }

    /// <summary>He bends down for his can, and gets all of them.</summary>
    [Template("School/Films/Vending machine")]
    static SceneObject Vending()
    {
        var machine = On(0, 1.05, 0.2).Around(0.75);
        var slot = On(0.1, 0.45, 0.42);
        SceneObject pim = Classmate("Pim", On(-0.35, 0, 0.75, 180)),
            suvi = Classmate("Suvi", On(0.75, 0, 1.7, 200)),
            basko = Classmate("Basko", On(0.2, 0, 2.2, 180)),
            heap = Thing(Looks.CanHeap, (0.1, 0, 1.9)).Hidden(),
            fizz = Effect(Trace.Spray, slot, 1.8, "FFA53A"),
            last = Thing(Looks.Soda, slot, 1.5).Hidden();
        return Film(
                7.6,
                At(0, Wide(machine).From(-100), Plays("kid_easy"), Reaches(Bone.RightHand, On(-0.4, 0.94, 0.44)), AllPlay("kid_stand", suvi, basko)),
                At(0.9, LetsGo(Bone.RightHand), Walks((0.1, 0, 1.05), 0.4, "kid_stroll")),
                At(1.3, Turns(180), Plays("kid_squat"), Wide(slot.Around(0.35)).From(-130)),
                At(2.1, Plays("kid_squat+face:m_shock")),
                At(2.3, Hits(pim, slot)),
                At(2.5, Wide(slot.Around(0.4), On(0.1, 1.1, 2).Around(0.3)).From(80), Show(fizz), IsTossed(pim, On(0.1, 0, 1.9), 1.2)),
                At(2.7, Hits(suvi, slot), At(0.2, IsTossed(suvi, On(1.15, 0, 1.5, -15)))),
                At(3, Hits(basko, slot), At(0.2, IsTossed(basko, On(-0.95, 0, 1.6, 15)))),
                At(3.9, Pops(heap, seconds: 0.5), Hear("crash_dishes", 0.5)),
                At(4.3, Wide(machine, BoneOf(suvi, Bone.Head), BoneOf(basko, Bone.Head)).From(15), Hide(fizz), Wears(Trace.Stars)),
                At(5.3, Medium(heap).From(10).Room(1.25), FliesOnto(last, Bone.Head, 0.7, arc: 0.9, spin: 360, above: 0.36)),
                At(6.02, Hangs(last, Bone.Head, (0, 0.36, 0)), Hear("bonk"), Wobbles(Actor, 0.1, 0.4))
            )
            .Starring(pim);

        static Cue Hits(SceneObject kid, Spot from) =>
            Thing(Looks.Soda, from, 1.6).Hidden() is var can
                ? At(0, FliesOnto(can, BoneOf(kid, Bone.Head), 0.2, arc: 0, spin: 90, above: 0.2), At(0.22, Hear("bonk"), Shake(), Flies(can, from.Shifted(0.5, -0.4, 0.6), 1, arc: 1.2)))
                : new();
    }

    /// <summary>She pats her castle, which fizzes; it comes down again on her head.</summary>
    [Template("School/Films/Sandpit")]
    static SceneObject Sandpit()
    {
        var castle = On(0, 0.45, 0).Around(0.5);
        SceneObject tilda = Classmate("Tilda", On(-0.72, 0, 0, 70)),
            basko = Classmate("Basko", On(0.85, 0, -0.3, -60)),
            rollo = Classmate("Rollo", On(0.1, 0, -0.95)),
            turret = Thing(Machines.Castle, (0, 2.6, 0.6), 0.42).Hidden();
        Spot hers = On(0, 0, 0.6),
            left = On(-0.85, 0, -0.25),
            right = On(0.85, 0, -0.25);
        return Film(
                7.8,
                At(0, Insert(castle).From(10, above: 15), Plays("kid_squat"), AllPlay("child_cheer", basko, rollo), Reaches(Bone.RightHand, On(-0.38, 0.36, 0.28))),
                At(1, Wide(castle, BoneOf(basko, Bone.Head), BoneOf(rollo, Bone.Head)).From(-55)),
                At(2, Medium(castle).From(-45), Plays("kid_squat+face:m_shock"), AllPlay("child_caught", basko, rollo)),
                At(3, Wide(castle, On(0, 2.3, 0).Around(0.5)).From(-65), Shake(5), Flash(seconds: 0.12), LetsGo(Bone.RightHand, 0)),
                At(3, IsTossed(tilda, hers, 1.3, arc: 1.5), Dives(basko, right), Dives(rollo, left)),
                At(4.2, Buries(hers), Buries(left), Buries(right)),
                At(4.4, Wide(left.Up(0.6).Around(0.45), right.Up(0.6).Around(0.45)).From(0, above: 12)),
                At(5.6, Medium(On(0, 1, 0.6).Around(0.25)).From(8).Room(1.2), LandsOnHisHead(turret, "bonk", above: 0.3))
            )
            .Starring(tilda);

        static Cue Dives(SceneObject kid, Spot into) =>
            At(0, Plays("school_kick"), Slides(into.Up(0.95), 1.3, arc: 1.5), Spins(Actor, 0, 0, 180, 1.2)).By(kid);

        static Cue Buries(Spot at) => At(0, Pops(Thing(Looks.SandHeap, at).Hidden()), Burst(Trace.Crumbs, at.Up(0.3), 1, "E8BE6A"));
    }

    /// <summary>He goes down like a bowling ball, and the others are the pins.</summary>
    [Template("School/Films/Slide")]
    static SceneObject Slide()
    {
        Spot top = On(0, 1.5, -2.3),
            foot = On(0, 0.05, 0.9),
            end = On(0, 0, 3.9, -90);
        SceneObject rollo = Classmate("Rollo", top),
            soap = Thing(Looks.Known(ItemName.SOAPBUBBLES), end.Up(2.6), 1.2).Hidden();
        SceneObject[] pins = [Classmate("Tilda", On(0, 0, 2.3, 180)), Classmate("Odo", On(0.5, 0, 2.9, 190)), Classmate("Basko", On(-0.5, 0, 3, 190))];
        Spot[] fallen = [On(0.5, 0, 2.9, -90), On(0.6, 0, 4.9, -100), On(0.2, 0, 1.9, -80)];
        return Film(
                7,
                At(0, Wide(On(0, 1, -1.2).Around(0.5)).From(-35, above: 20), Plays("kid_slide"), AllPlay("child_cheer", pins)),
                At(1.1, Wide(foot.Around(0.3), pins[2]).From(-80), Slides(foot, 1).Eased(Ease.InCubic), Wears(Trace.Bubbles, 1.5)),
                At(1.7, Plays("kid_whee+face:m_shock"), AllPlay("child_caught", pins)),
                At(2.1, Slides((0, 0.3, 2.1), 0.25)),
                At(2.35, Wide(On(0, 1.7, 2.2).Around(0.5), end.Up(0.5).Around(0.6)).From(-80), Shake(5), Hear("crash_dishes"), Burst(Trace.Pow, (0, 0.8, 2.3), 1.5)),
                At(2.35, IsTossed(rollo, end, 1.1, arc: 0.4), At(0, [.. pins.Select((pin, i) => IsTossed(pin, fallen[i], 1.3, arc: 1.6 - i * 0.4))])),
                At(3.5, Lathers(rollo, end), At(0.1, [.. pins.Select((pin, i) => Lathers(pin, fallen[i]))])),
                At(3.8, Wide([.. pins.Select(pin => BoneOf(pin, Bone.Head))]).From(15, above: 12)),
                At(5, Medium().From(10).Room(1.6), LandsOnHisHead(soap, "squeak_toy", above: 0.44))
            )
            .Starring(rollo);

        static Cue Lathers(SceneObject kid, Spot at) =>
            At(0, Gets(kid, Looks.Lathered), Pops(Thing(Looks.FoamHeap, at).Hidden()), Burst(Trace.Splash, at, 0.8, Color.White));
    }

    /// <summary>He can't get off; when it bucks him, it comes along.</summary>
    [Template("School/Films/Rocking horse")]
    static SceneObject Horse()
    {
        SceneObject horse = Thing(HouseParts.Toys.Horse.Mesh).With(Thing(Machines.Glue)),
            pot = Thing(Looks.Known(ItemName.GLUE), (0.55, 0, 0.45), 2),
            pim = Classmate("Pim", On(0, 0, -1, 0)),
            both = Group("Horse and rider", default, horse);
        SceneObject[] others = [Classmate("Tilda", On(-1.5, 0, 1.3, 115)), Classmate("Odo", On(-1.7, 0, -0.2, 80)), Classmate("Suvi", On(-1.3, 0, -1.1, 55))];
        return Film(
                7.8,
                At(0, Insert(horse, pot).From(70, above: 25), Plays("kid_easy"), AllPlay("kid_stand", others), Show(both)),
                At(0.8, Wide(horse, pot).From(65), Plays("kid_astride2"), Slides((0, 0, 0), 0.4, arc: 0.5)),
                At(1.2, Hear("splat"), Sticks(Actor, both), Burst(Trace.Crumbs, (0, 0.6, 0), 0.6, Color.White), Plays("kid_astride+face:m_shock")),
                At(1.9, Plays("kid_stuck"), AllPlay("child_laugh", others)),
                At(1.9, Acts(both, "0 . turn 0 0 0 | .2 . turn 14 0 0 | .45 . turn -18 0 0 | .7 . turn 22 0 0 | .95 . turn -26 0 0 | 1.2 . turn 30 0 0 | 1.45 . turn -34 0 0 | 1.6 . turn 0 0 0")),
                At(3.55, Wide(On(0, 2.2, 0.5).Around(0.6), On(0, 0.3, 0).Around(0.3)).From(70), Shake(), Slides((0, 0, 0.9), 1.2, arc: 1.6).By(both), Spins(both, 360, 0, 0, 1.2)),
                At(4.8, Bang("thud_body"), Burst(Trace.Dust, (0, 0, 0.9)), Stands(On(0, 0, 0.9, 70)), Plays("kid_belly_flop")),
                At(4.85, Hangs(horse, Bone.Hips, (0, 0, -0.68), pitch: 90), Wide(horse, BoneOf(others[0], Bone.Head)).From(35, above: 10), Wears(Trace.Stars)),
                At(6.2, Medium(horse).From(40, above: 4), Wobbles(horse, 0.08), Hear("horse"))
            )
            .Starring(pim);
    }

    /// <summary>She looks down the barrel to see what ticks.</summary>
    [Template("School/Films/Confetti launcher")]
    static SceneObject Launcher()
    {
        var cannon = On(0, 0.55, 0).Around(0.55);
        SceneObject suvi = Classmate("Suvi", On(0, 0, 1.7, 180)),
            odo = Classmate("Odo", On(0.8, 0, 1.8, 200)),
            basko = Classmate("Basko", On(0.5, 0, 2.5, 190)),
            hat = Thing(Looks.PartyHat, (0, 2.6, 2.4)).Hidden();
        return Film(
                7.2,
                At(0, Wide(cannon).From(80), Walks((0, 0, 0.88), 0.9, "kid_stroll"), AllPlay("kid_stare", odo, basko)),
                At(0.9, Plays("kid_curious2"), Reaches(Bone.LeftHand, On(0.24, 0.82, 0.48)), Reaches(Bone.RightHand, On(-0.24, 0.82, 0.48))),
                At(1.4, Medium(On(0, 0.85, 0.3).Around(0.3)).From(70)),
                At(2.1, Plays("kid_curious2+face:m_shock")),
                At(2.6, Wide(cannon, On(0, 1.3, 2.4).Around(0.4)).From(75), Shake(5), Flash(seconds: 0.12), LetsGo(Bone.LeftHand, 0), LetsGo(Bone.RightHand, 0)),
                At(2.6, Gets(suvi, Looks.Festooned), Gets(odo, Looks.Festooned), Gets(basko, Looks.Festooned)),
                At(2.6, IsTossed(suvi, On(0, 0, 2.4), 1.2), IsTossed(odo, On(1, 0, 1.9, -10), 1.1), IsTossed(basko, On(-0.95, 0, 2, 10), 1.3, arc: 1.1)),
                At(4.1, Wide(cannon, BoneOf(odo, Bone.Head), BoneOf(basko, Bone.Head)).From(14, above: 14)),
                At(5.2, Medium().From(10).Room(1.6), LandsOnHisHead(hat, "squeak_toy"))
            )
            .Starring(suvi);
    }
}
