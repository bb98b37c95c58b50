using Content.Gags;
using Content.People;
using static Content.School.Words;

namespace Content.School;

/// <summary>Mishaps that can happen to children and their teacher alike. Each is hidden on a head until a clip shows it.</summary>
static class Mishaps
{
    /// <summary>Whatever mess a prank leaves on a head.</summary>
    public static SceneObject Mess(SceneObject face) => face.Thing(Looks.Singed, size: 1.08f).With(new Coats()).Hidden();

    public static SceneObject Ears(SceneObject face) =>
        face.Together(
            "Steam",
            new(0, 0, -0.15f),
            ears =>
                [
                    .. new[] { -1, 1 }.Select(side =>
                    {
                        var jet = ears.Plume(Effects.Steam, new(side * 0.16f, 0, 0), size: 0.7f, speed: 0.9f, spread: 8);
                        jet.LocalAngles = new(0, 0, side * -60);
                        return jet;
                    }),
                ]
        );

    /// <summary>A banana peel that is first under the foot, then up in the air, and finally on the head.</summary>
    public static SceneObject Peel(SceneObject face, Vector3 at) =>
        face.Thing(Looks.Peel, at)
            .With(
                new ComesFrom
                {
                    Start = new(0, -0.04f, 0.35f),
                    Waits = 0.3f,
                    Seconds = 1,
                    Arc = 1.2f,
                }
            )
            .Hidden();

    public static SceneObject Plunger(SceneObject face, Vector3 onTop) =>
        face.Thing(Looks.Plunger, new(0, -0.02f, -0.01f), new(90, 0, 0))
            .With(new Grabbed { OnTop = onTop, Ring = face.Thing(Looks.SuckerRing).Hidden() })
            .Hidden();

    /// <summary>Covers a head in dripping water.</summary>
    public static SceneObject Soaked(SceneObject face) =>
        face.Together("Soaked", default, all => [all.Thing(Looks.WaterGoo).With(new Coats()), all.Drips()]);

    /// <summary>The arms of somebody blinded by ketchup, who knocks over anyone he runs into.</summary>
    public static SceneObject FlailingArms(SceneObject face) =>
        face.Part("Flailing arms").Zone(radius: 0.35f, height: -0.5f).With(new KetchupSlapReactions()).Hidden();

    /// <summary>A beehive that sits on the head like a hat, with its bees around it.</summary>
    public static SceneObject Hive(SceneObject face) =>
        face.Together(
            "Hive",
            new(0, 0.07f, -0.15f),
            hive =>
                [
                    hive.Thing(Looks.Beehive, size: 1.3f),
                    hive.Circling(Looks.Bees, new(0, 0.1f, 0)),
                    hive.Thing(Looks.Stings, new(0, -0.07f, 0.15f)),
                ]
        );
}
