namespace Tests.Teacher;

/// Dame Vorla lives in her house.
public class TeacherDayTests : Playing
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void She_always_has_something_to_do(int seed)
    {
        Chance.Seed(seed);
        (Constant.currentEpisode, Constant.CurrLevel) = (1, 1);
        SceneNames.GamePlay_OptimizeEnv.Load();
        Pass(1);
        var she = GameManager.Instance!.neighbourController!;
        var longest = 0f;
        for (var minute = 0; minute < 10; minute++)
        {
            var place = she.Position;
            longest = Math.Max(longest, Until(() => Vector3.Distance(place, she.Position) > 0.5f));
            Pass(60 - Math.Min(60, longest) / 2);
        }

        // 25 seconds at her laptop are the longest of what she chooses for herself.
        Assert.InRange(longest, 0, 30);
        Assert.InRange(she.taskManager!.GetNumberOfTasksDone(), 15, 60);
        Assert.True(she.taskManager.trackOfDoneTasks.Select(t => t.taskName).Distinct().Count() >= 8);
    }
}
