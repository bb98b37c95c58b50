/*
 * Plays two levels up to the moment when something new hangs in his view, then measures from the
 * main camera. The hung ghost must end up at a fair distance from his eyes, and the arrow must
 * stand clear of the toys on the way.
 */
using Gloomhall_5;
using static Tests.Helps;

namespace Tests;

/// What he puts up must not cover his eyes, and arrows point at what they mean.
public class ClearViewTests
{
    [Theory, Film("ghost-hung-up-{0}-{1}")]
    [InlineData(0, -0.3f)]
    [InlineData(0, 0.6f)]
    [InlineData(-0.8f, -0.2f)]
    [InlineData(0.45f, 0.3f)]
    [InlineData(0.55f, 1.1f)] // in the corner behind it
    public void He_sees_the_hall_when_he_has_hung_up_the_ghost(float aside, float before)
    {
        var pilot = Pilot.Plays("Ep4Lvl1Ghost").WatchesTheOpening().IsOverlooked();
        pilot.Taps("Cut the sheet").Taps("Take the ghost").Waits(2.5f);
        // The search may yield a button on a canvas. Then he looks at the object that carries the
        // canvas, otherwise at what was found.
        var hook =
            pilot.Finds("Hang up the ghost").Get<ThingButton>()?.InParents<Canvas>()!.Object.Parent ?? pilot.Finds("Hang up the ghost");
        // The test's two numbers are added to this X and Z: 0.55 and 1.1 make him start at 9.7,
        // 25.
        Vector3 ghost = new(9.15f, 1, 23.9f);
        pilot.Stands(new(ghost.X + aside, 0, ghost.Z + before)).LooksAt(hook).Waits(0.3f);
        pilot.Presses("Hang up the ghost").Waits(1.5f).Shows();
        // Only the distance along the floor counts. The walk afterwards shows that he isn't stuck
        // there.
        var away = Camera.Main!.Position - ghost;
        Assert.InRange(new Vector2(away.X, away.Z).Length(), 1, 3);
        pilot.WalksTo(8, 0, 20);
    }

    [Fact, Film("arrow-past-the-toys")]
    public void The_arrow_that_leads_him_past_the_toys_hangs_over_none_of_them()
    {
        var pilot = Pilot.Plays("Ep3Lvl6Book").WatchesTheOpening().IsOverlooked().WaitsUntil(() => Hud.IsQuiet);
        pilot.Stands(new(5.6f, 0, 11)).Sees("Step round the toys").Presses("Footsteps").Waits(2).LooksAt("BOOK").Shows();
        var eye = Camera.Main!.Position;
        // Arrow and toys are both taken relative to the eye, so the angle between them is the one
        // he sees.
        var arrow = FootstepsGuideManager.instance!.TargetArrowHandler_.targetBody.InChildren<Model>()!.WorldBounds.Center - eye;
        foreach (var toy in World.FindAll<LevelFailPoint>().Select(toy => toy.Position - eye))
            Assert.True(Degrees(arrow, toy) > 12, $"It seems to point at the toy at {toy + eye}");

        static float Degrees(Vector3 a, Vector3 b) =>
            float.RadiansToDegrees(MathF.Acos(Vector3.Dot(Vector3.Normalize(a), Vector3.Normalize(b))));
    }
}
