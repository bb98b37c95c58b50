/// <summary>The player's three hearts in the boss fight.</summary>
public class PlayerHealthManagerBossMode : Component
{
    public static PlayerHealthManagerBossMode? instance
    {
        get => field.IfExists();
        private set;
    }

    public int playerLives = 3;
    public List<SceneObject> healthbars = [];

    protected override void OnWake() => instance = this;

    public void TakeDamage()
    {
        // Hearts go out from the list's end: the first hit turns 3 into 2 and hides healthbars[2].
        if (playerLives > 0)
            healthbars[--playerLives].Active = false;
        // Hits at zero call Fail again, harmlessly, as EndFight ignores repeats.
        if (playerLives == 0)
            badStundent.InSchool.Ui.miniGame.Fail();
    }
}
