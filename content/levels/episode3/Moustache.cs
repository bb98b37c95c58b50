using Content.Gags;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>She is in the bath tub, and her portrait on the landing has always lacked something.</summary>
static class Moustache
{
    static readonly Spot portrait = "landing/portrait";

    [Template("Levels/Ep3Lvl5Moustache")]
    static SceneObject Build()
    {
        var lipstick = Item(LIPSTICK, On("bedroom/vanity").Shifted(-0.25, 0, 0.1));
        var doodle = Prop(RedDoodle, portrait);
        var canvas = Target("Her portrait", portrait, size: (1, 1.25, 0.12));
        var sees = SheComes(portrait.Before(1.15), Enemy_States.Yelling).Wins(Film(6, At(0, Medium(doodle).From(100))));
        var painted = canvas.Wants(LIPSTICK, sees).Then(doodle).Sounds("scribble");
        // Chalk wipes off, and she knows whose hand that was.
        var chalk = Prop(CHALK, portrait.Shifted(0.2, -0.62, 0.06));
        canvas.SpoiltBy(CHALK, SheFindsOut(portrait.Before(0.8), chalk), chalk, Prop(ChalkDoodle, portrait));
        return Level(
            "Ep3Lvl5Moustache",
            playerAt: Start.Drive,
            herDay: [OpenShower2],
            season: GameSeasonType.Snowy,
            locks: [Locked(Door.Back, doorKeyColor.GREEN)],
            steps:
            [
                new("Find her lipstick", "her bedroom, where she paints herself", lipstick),
                new("Paint her portrait upstairs", "the landing: she is twice as large there", painted),
                new("Hide", "any place she doesn't look into"),
            ],
            parts: [Item(CHALK, "landing/console")]
        );
    }

    static readonly Picture curls = new(
        "Moustache",
        368,
        460,
        canvas =>
        {
            // Curls under the nose, a goatee, and a pair of horns for good measure.
            using var path = SkiaSharp.SKPath.ParseSvgPathData(
                "M184 274Q150 250 122 274Q104 292 84 268M184 274Q218 250 246 274Q264 292 284 268M166 326L184 356 202 326M104 92Q84 64 92 34M264 92Q284 64 276 34"
            );
            using var brush = Brush.Line(Color.White, 17);
            canvas.DrawPath(path, brush);
        }
    );

    static void RedDoodle(MeshBuilder m) => Doodle(m, "D8304A");

    static void ChalkDoodle(MeshBuilder m) => Doodle(m, "F4F2EC");

    static void Doodle(MeshBuilder m, Color color)
    {
        m.Use(new Material("Doodle") { Picture = curls, Kind = SurfaceKind.CutOut }, color);
        m.Picture(0, 0, -0.012, 0.94, 1.18, new(0, 0, 1, 1));
    }
}
