/// <summary>While it is shown she is after the player, as soon as no booster holds her.</summary>
public class EnableTeacherChase : Component
{
    protected override void OnEnabled() => Run(KeepHerOnHim());

    static IEnumerator<Wait> KeepHerOnHim()
    {
        var hub = GameManager.Instance!;
        var she = hub.neighbourController!;
        for (var isFirst = true; ; isFirst = false)
        {
            if (!hub.boosterController!.isBoosterState && (isFirst || !she.isAlert))
            {
                if (!isFirst)
                    Logger.Log("enable chase after booster..");
                she.alert!.StopLookingForTarget();
                she.Alert(hub.player!, true);
            }
            yield return Wait.Seconds(1);
        }
    }
}
