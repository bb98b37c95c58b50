using static InLevel;

/// <summary>While this is shown, the teacher chases the player as soon as no booster affects her.</summary>
public class EnableTeacherChase : Component
{
    protected override void OnEnabled() => Run(KeepHerOnHim());

    static IEnumerator<Wait> KeepHerOnHim()
    {
        var she = Hub.neighbourController;
        for (var isFirst = true; ; isFirst = false)
        {
            if (!Hub.boosterController!.isBoosterState && (isFirst || !she.isAlert))
            {
                if (!isFirst)
                    Logger.Log("enable chase after booster..");
                she.alert.StopLookingForTarget();
                she.Alert(Hub.player!, true, Giveaway.Spell);
            }
            yield return Wait.Seconds(1);
        }
    }
}
