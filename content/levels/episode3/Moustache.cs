using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>She is in the bath tub, and her portrait on the landing has always lacked something.</summary>
static class Moustache
{
    const float Landing = 3.2f;

    [Template("Levels/Ep3Lvl5Moustache")]
    static SceneObject Level() =>
        LevelWords.Level(
            "Ep3Lvl5Moustache",
            playerAt: Start.Drive,
            herDay: [OpenShower2],
            season: GameSeasonType.Snowy,
            steps:
            [
                new("Find her lipstick", "her bedroom, where she paints herself", LIPSTICK),
                new("Paint her portrait upstairs", "the landing: she is twice as large there"),
                new("Hide", "any place she doesn't look into"),
            ],
            doors: [(0, doorKeyColor.GREEN)],
            comesLookingAfter: 600,
            parts:
            [
                Dab(LIPSTICK, on: "bedroom/vanity", at: new(-0.25f, 0, 0.1f)),
                Dab(CHALK, on: "landing/console"),
                Target("landing/portrait", "Her portrait", size: new(1, 1.25f, 0.12f), then: 2)
                    .Wants(LIPSTICK, Comes(Enemy_States.Yelling, "vorla_hm").Wins(after: 6), shows: Doodle("Moustache", "D8304A"))
                    // Chalk wipes off, and she knows whose hand that was.
                    .SpoiltBy(
                        CHALK,
                        Comes(Enemy_States.DetectPrankStanding, "vorla_hm").Loses(after: 4),
                        shows: Doodle("Chalk moustache", "F4F2EC")
                    ),
            ]
        );

    static Answer Comes(Enemy_States does, string says) =>
        new(new(7.25f, Landing, 19.5f), Faces: 90, does) { Says = says, Shot = (195, 1.5f, 1.9f) };

    /// <summary>Curls under the nose, a goatee, and a pair of horns for good measure.</summary>
    static SceneObject Doodle(string name, Color color)
    {
        const string lines =
            "M184 274Q150 250 122 274Q104 292 84 268M184 274Q218 250 246 274Q264 292 284 268M166 326L184 356 202 326M104 92Q84 64 92 34M264 92Q284 64 276 34";
        var picture = new Picture(
            name,
            368,
            460,
            canvas =>
            {
                using var path = SkiaSharp.SKPath.ParseSvgPathData(lines);
                using var brush = Widgets.Brush.Line(color, 17);
                canvas.DrawPath(path, brush);
            }
        );
        var doodle = new SceneObject(name);
        doodle.Add(
            new Model
            {
                Mesh = MeshBuilder.Later(
                    name,
                    b =>
                    {
                        b.Use(
                            new Material(name)
                            {
                                Picture = picture,
                                Kind = SurfaceKind.CutOut,
                                Roughness = 0.5f,
                            }
                        );
                        b.Picture(0, 0, -0.012, 0.94, 1.18, new(0, 0, 1, 1));
                    }
                ),
            }
        );
        return doodle;
    }
}
