using System.Runtime.CompilerServices;
using badStundent;
using Content.Gags;
using static Content.Gags.GagWords;
using Looks = Content.School.Looks;

namespace Content.SchoolFilms;

/// <summary>Building blocks for the school's films, on top of those that all punchlines share.</summary>
static class Doubles
{
    /// <summary>Makes a film that always has this hero, whoever was hit.</summary>
    public static SceneObject Starring(this Reel reel, SceneObject hero, Spot at = default, [CallerMemberName] string name = "") =>
        reel.Framed(new SchoolFilm { actor = hero, takesScreen = true }, at, name);

    public static SceneObject Framed(this Reel reel, Punchline shown, Spot at, string name)
    {
        var film = reel.On(shown, name);
        Reel.Gather(film.Object);
        film.Object.Add<School.Cinema>();
        return at.Put(film.Object);
    }

    /// <summary>Makes a film whose hero is whichever person was hit.</summary>
    public static SceneObject OfVictim(this Reel reel, [CallerMemberName] string name = "") =>
        reel.Framed(new SchoolFilm { takesScreen = true }, default, name);

    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Victims() =>
        [
            .. School.Pupils.Class.Select(pupil => ($"School/Doubles/{pupil.Name}", (Func<object?>)(() => Victim(pupil)))),
            ("School/Doubles/Dame Vorla", () => Dame(default)),
        ];

    static SceneObject Victim(School.Pupil pupil)
    {
        var kid = Voiced(pupil.Figure(), default);
        return kid.With(
            new Understudy { mess = School.Mishaps.Mess(People.Cast.Mount(kid, "FaceFront", Bone.Head, new(0, 0.15f, 0.15f))) }
        );
    }

    /// <param name="leftWith">What the real classmate, whom this double plays, still has on his head after the film.</param>
    public static SceneObject Classmate(string name, Spot at, Mesh? leftWith = null)
    {
        var kid = Voiced(School.Pupils.Class.Concat(School.Pupils.Admirers).First(pupil => pupil.Name == name).Figure(), at);
        return leftWith == null ? kid : kid.With(new LeftWith { look = leftWith });
    }

    public static SceneObject Bully(Spot at)
    {
        var bully = Voiced(School.Pupils.Bully.Figure(), at);
        bully.LocalScale = School.Bully.Size;
        return bully;
    }

    /// <summary>A double of Dame Vorla, in her current costume.</summary>
    public static SceneObject Dame(Spot at)
    {
        var she = Copy("People/Vorla");
        Costumes.Dress(she);
        People.HerSkeleton.Under(she);
        return Voiced(she, at);
    }

    static SceneObject Voiced(SceneObject figure, Spot at)
    {
        var voice = School.Words.Voice(figure);
        figure.Add(new Foley { source = voice });
        figure.Add(new Speech { Source = voice });
        return at.Put(figure);
    }

    /// <summary>Big words across the bottom or the top of the picture, hidden until a cue shows them.</summary>
    public static SceneObject Title(string words, bool atTop = false)
    {
        var sheet = Sheets.Sheet("Title", SheetLayer.Overlay);
        sheet.Heading(words, 150, 0, atTop ? 400 : -350, 1600, 200).Object.Add<Pops>();
        return sheet.Hidden();
    }

    /// <summary>A stool that lifts a child to her eye level, so that a close-up shows both faces.</summary>
    public static SceneObject TallStool(Spot at)
    {
        var stool = Prop(School.Furniture.Stool(Pictures.Palette.Tomato).Mesh, at);
        stool.LocalScale = new(1.7f, (float)(Seat / School.Furniture.Seat), 1.7f);
        return stool.Hidden();
    }

    /// <summary>The height of the tall stool's seat.</summary>
    public const double Seat = 0.6;

    /// <summary>A mirror ball that turns on its wire and lights up the floor in all colours.</summary>
    public static SceneObject MirrorBall(Spot at)
    {
        var ball = Prop(Looks.DiscoBall, at, 1.5);
        ball.Add(new School.Spins { DegreesPerSecond = 70 });
        ball.With(Prop(Looks.Wire));
        return ball.With(new Gleam { Colors = Pictures.Palette.Toys, Strength = 0.6f }).Hidden();
    }

    public static Cue AllPlay(string clip, params SceneObject[] kids) =>
        At(0, [.. kids.Select((kid, i) => Plays(clip, speed: 1 + i * 0.11).By(kid))]);

    /// <summary>A child flies to a spot with flailing arms, and lands on his bottom, facing in the spot's direction.</summary>
    public static Cue IsTossed(SceneObject kid, Spot to, double seconds = 1, double arc = 0.7) =>
        At(
            0,
            At(
                    0,
                    Plays("kid_tossed"),
                    Slides(to, seconds, arc),
                    Turns(to.Yaw, seconds).Eased(Ease.InCubic),
                    At(seconds, Plays("kid_landed"))
                )
                .By(kid),
            At(seconds, Hear("thud_body", 0.6), Burst(Trace.Dust, to, 0.5))
        );

    /// <summary>The hero hangs in the air after a slip.
    /// Half a second later he lands on his bottom with a bump, which sets off the sound and the given cues.</summary>
    public static Cue SitsDownHard(string sound, params Cue[] with) =>
        At(
            0,
            At(0, Plays("kid_tossed"), Slides((0, 0.5, 0), 0), Wide().From(25).Room(0.9), Says("kid_scream")),
            At(0.05, Slides(default, 0.4).Eased(Ease.InQuad)),
            At(0.45, [Plays("kid_landed"), Bang(sound, 4), .. with])
        );

    /// <summary>The hero rises on a cloud of gas that is only partly the fart bomb's, and is down again after 1.1 seconds.</summary>
    public static Cue LiftsOff(double size, string lands)
    {
        var cloud = Effect(Trace.Stink, default, size);
        return At(
            0,
            At(0, Plays("hit_lifts_off"), Wide().From(0).Room(0.9), Hangs(cloud, Bone.Hips, (0, 0, -0.25))),
            At(0.3, Hear("whoopee"), Shake(2), Slides((0, 0.4, 0), 0.5).Eased(Ease.OutQuad)),
            At(0.8, Slides(default, 0.3).Eased(Ease.InQuad)),
            At(1.1, Hear("thud_body"), Shake(), Burst(Trace.Dust, default, size), Plays(lands)),
            At(1.5, Hide(cloud))
        );
    }

    /// <summary>Attaches a mesh to somebody's head. The mesh's origin is the tip of the nose.</summary>
    public static Cue Gets(SceneObject body, Mesh look, double size = 1.08) => Gets(BoneOf(body, Bone.Head), look, size);

    /// <summary>Attaches a mesh to the hero's own head.</summary>
    public static Cue Gets(Mesh look, double size = 1.08) => Gets(Bone.Head, look, size);

    static Cue Gets(Role head, Mesh look, double size) => Hangs(Prop(look, size: size).Hidden(), head, (0, 0.15, 0.15));

    /// <summary>A thing falls from the sky and stays on the hero's head, `above` metres above the neck.</summary>
    public static Cue LandsOnHisHead(SceneObject thing, string sound, double above = 0.32, double pitch = 0) =>
        At(
            0,
            FliesOnto(thing, Bone.Head, 0.55, arc: 0, above: above).Eased(Ease.InQuad),
            At(0.56, Hangs(thing, Bone.Head, (0, above, 0), pitch, roll: 12), Hear(sound), Wobbles(Actor, 0.1, 0.4), Shake(1))
        );
}
