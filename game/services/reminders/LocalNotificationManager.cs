/// <summary>When the player leaves the game, schedules a reminder for each day of the coming week.
/// Cancels them all when he comes back.</summary>
public class LocalNotificationManager : SingeltonBase<LocalNotificationManager>
{
    /// <summary>The reminders' texts, one for each day.</summary>
    static readonly string[] teasers =
    [
        "It's time to tease Dame Vorla!",
        "Are you scared of Dame Vorla?",
        "Dame Vorla is cranky right now. Check on her!",
        "It's time to tease Dame Vorla!",
        "Are you scared of Dame Vorla?",
        "Dame Vorla is cranky right now. Check on her!",
        "Are you scared of Dame Vorla?",
    ];

    protected override void OnPaused(bool paused)
    {
        // While notifications are off, this returns before both branches, so coming back cancels
        // nothing either.
        if (!Constant.canNotify)
            return;
        if (!paused)
        {
            Reminders.CancelAll();
            return;
        }
        Logger.Log("Value of cannotify is" + Constant.canNotify);
        Reminders.Set(Week(Time.Today));
    }

    /// <summary>
    /// The reminders are computed while the caller enumerates them, all from the one time passed
    /// in.
    /// </summary>
    static IEnumerable<Reminder> Week(DateTime now)
    {
        var nine = now.Date.AddHours(9);
        // Day 1 is left out on purpose of the list, and a time that has passed is skipped. If now
        // is 10:00, today's nine o'clock is dropped and six remain; at 8:00 there are seven.
        foreach (var days in (int[])[0, 2, 3, 4, 5, 6, 7])
            if (nine.AddDays(days) > now)
                yield return new(nine.AddDays(days), "Daily Reward", "Collect your daily reward!");

        // The pattern also fails when there is no energy manager, and then this reminder is left
        // out.
        if (Gloomhall_5.EnergyManager.Instance is { currentEnergyToRead: <= 75 } energy)
            yield return new(
                now.AddSeconds(energy.RemainingTimeInSecondsForEnergyFilling),
                "Gloomhall",
                "You are wide awake again. Go and tease Dame Vorla!"
            );

        // Day 0 is due 24 hours from now and day 6 after seven days, at the present time of day.
        for (var day = 0; day < teasers.Length; day++)
            yield return new(now.AddDays(day + 1), "Gloomhall", teasers[day]);
    }
}
