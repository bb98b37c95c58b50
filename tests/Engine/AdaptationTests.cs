namespace Tests;

public class AdaptationTests
{
    static readonly Room cellar = new() { Exposure = 2 },
        stairs = new() { Exposure = 1 };

    /// <summary>
    /// While the player is walking, the light changes gradually, even if he turns back at once. After a cut there is no delay.
    /// </summary>
    [Theory]
    [InlineData(0.1f, 1.7f, 1.9f)]
    [InlineData(0.3f, 1.3f, 1.5f)]
    [InlineData(2, 1, 1)]
    public void Eyes_get_used_to_the_next_room(float seconds, float from, float to)
    {
        const float Step = 0.05f;
        var eyes = new Adaptation();
        eyes.Look(cellar, default, 0);
        Assert.Equal(2, eyes.Exposure(cellar));
        var now = 0f;
        while (now < seconds)
            eyes.Look(stairs, default, now += Step);
        Assert.InRange(eyes.Exposure(stairs), from, to);
        var before = eyes.Exposure(stairs);
        eyes.Look(cellar, default, now + Step);
        Assert.InRange(eyes.Exposure(cellar), before, before + 0.2f);
        eyes.Look(stairs, new(9, 0, 0), now + Step * 2);
        Assert.Equal(1, eyes.Exposure(stairs));
    }
}
