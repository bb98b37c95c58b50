/// <summary>A bottle into which the player mixes something.</summary>
public class BottleMixing : Interactable
{
    public SceneObject? anim,
        bottle,
        leftBottle;
    public bool mixed;

    /// <summary>The place where the teacher will find the mixture.</summary>
    public SceneObject? enemyEnabledCollider;

    public bool getMixedBool() => mixed;

    public override void OnInteraction()
    {
        anim?.Get<Animator>()?.Enabled = true;
        bottle?.Get<DropScript>()?.Enabled = true;
        mixed = true;
        enemyEnabledCollider.Switch(true);
        UpdateHint();
        Later(nameof(DisableBottle), 3);
    }

    public void DisableBottle() => leftBottle.Switch(false);
}
