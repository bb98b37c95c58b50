/*
 * Sets the clock and the energy, pauses the session and checks which reminders wait, then that
 * resuming, or forbidding notifications, leaves none.
 */
using Content.Scenes;

namespace Tests;

public class ReminderTests
{
    [Theory]
    [InlineData(8, 75, "0 2 3 4 5 6 7", true)]
    [InlineData(10, 76, "2 3 4 5 6 7", false)]
    public void Leaving_plans_a_week_of_reminders_and_coming_back_cancels_them(int hour, int energy, string rewardDays, bool tellsOfEnergy)
    {
        Pilot.Starts(() => Lasting.Things());
        var today = new DateTime(2030, 5, 1);
        Time.SetDate(today.AddHours(hour));
        (Gloomhall_5.EnergyManager.Instance ?? World.Place(new SceneObject()).Add<Gloomhall_5.EnergyManager>()).currentEnergy = energy;
        // Pausing twice must not plan the reminders twice, or the counts below would double.
        Session.Pause(true);
        Session.Pause(true);

        var rewards = Reminders.Waiting.Where(r => r.Title == "Daily Reward").ToList();
        // Days count from nine o'clock today: at 8 that hour is still ahead and gives day 0, at 10
        // it has passed and the list starts with 2.
        Assert.Equal(rewardDays, string.Join(' ', rewards.Select(r => (r.At - today.AddHours(9)).TotalDays)));
        Assert.Equal(tellsOfEnergy ? 7 + 1 : 7, Reminders.Waiting.Count(r => r.Text.Contains("Dame Vorla")));
        Time.SetDate(today.AddHours(hour).AddMinutes(26));
        Assert.Equal(tellsOfEnergy ? ["You are wide awake again. Go and tease Dame Vorla!"] : [], Reminders.TakeDue().Select(r => r.Text));

        Session.Pause(false);
        Assert.Empty(Reminders.Waiting);
        Constant.canNotify = false;
        Session.Pause(true);
        Assert.Empty(Reminders.Waiting);
    }
}
