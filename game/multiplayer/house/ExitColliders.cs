using static CentralVariables;

/// <summary>An exit: the thief who reaches it with a gift box has won.</summary>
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
