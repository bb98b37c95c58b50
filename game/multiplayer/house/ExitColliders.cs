using static CentralVariables;

/// <summary>An exit. The thief wins when he reaches it with a gift box.</summary>
public class ExitColliders : Component
{
    [Required]
    public GameManagerMultiplayer gameManagerMultiplayer = null!;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER)
            return;
        CommonMethods.Log("I am Escaped");
        gameManagerMultiplayer.MissionComplete(MP_MODE.Theif, Mission_State.Escaped);
    }
}
