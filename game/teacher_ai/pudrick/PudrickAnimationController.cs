/*
 * Plays Pudrick's timed lines and changes his animation, facing and materials when asked. OnStart
 * starts one PlayDialogue for each line, and each waits for its own delay before PlaySound hands
 * the clip to lipSyncReference. AlertPudrick combines these parts: it sets the alert state, takes
 * the controls, schedules alertAudio and turns him and the player to each other.
 */
using static InLevel;

/// <summary>Pudrick, who lives with the teacher: what he does, says and looks like. The level decides all of it.</summary>
public class PudrickAnimationController : Component
{
    [Required]
    public Animator animator = null!;

    public SkinnedModel? bodyMaterial,
        headMaterial;
    public Material? bodyChoclateMaterial;

    [Required]
    public Speech lipSyncReference = null!;

    /// <summary>His lines, and how many seconds he waits before each.</summary>
    public AudioClip[] dialoguesToPlay = [];

    public float[] delayBeforeDialoguesToPlay = [];
    public AudioClip? alertAudio;

    protected override void OnStart()
    {
        // The waits run side by side, all from the start: with delays of 2 and 5, the second line
        // comes 5 seconds in, not 7. A line without a delay is played after 0 seconds.
        for (var i = 0; i < dialoguesToPlay.Length; i++)
            Run(PlayDialogue(dialoguesToPlay[i], delayBeforeDialoguesToPlay.ElementAtOrDefault(i)));
    }

    public IEnumerator<Wait> PlayDialogue(AudioClip? clip, float delay)
    {
        yield return Wait.Seconds(delay);
        PlaySound(clip);
    }

    public void ChangeAnimationState(Pudrick_Enemy_States newState, float animationSpeed)
    {
        // The speed belongs to the whole animator, so it stays until the next change of state.
        animator.Speed = animationSpeed;
        animator.Set("PudrickState", (int)newState);
    }

    /// <summary>Called when Pudrick has seen the player. They turn to each other, and the player can no longer move.</summary>
    public void AlertPudrick()
    {
        ChangeAnimationState(Pudrick_Enemy_States.Alert, 1);
        Controls.Take(this, Control.All);
        Run(PlayDialogue(alertAudio, 1));
        if (Get<Agent>() is { } agent)
        {
            // His walk is ended before he turns, so that the agent doesn't go on steering him.
            agent.IsStopped = true;
            agent.Enabled = false;
        }
        RotateTowards(Player.Object);
        Player.RotateCameraTowards(Position);
        Hub.mhud.ShowUIElements([HUDElementsID.NONE]);
    }

    /// <summary>
    /// Keeps only the yaw of the direction, so he stays upright even if the other stands higher or
    /// lower.
    /// </summary>
    public void RotateTowards(SceneObject other) => Rotation = Turn.Yaw(Turn.PitchYaw(other.Position - Position).Yaw);

    public void PlaySound(AudioClip? clip)
    {
        if (clip != null)
            lipSyncReference.Say(clip);
    }

    public void StopSound() => lipSyncReference.Stop();

    public void ChangeBodyMaterial(Material material) => Dress(bodyMaterial, material);

    public void ChangeFaceMaterial(Material material) => Dress(headMaterial, material);

    public void ChangeBodyMaterialToChoclate()
    {
        Dress(bodyMaterial, bodyChoclateMaterial);
        Dress(headMaterial, bodyChoclateMaterial);
    }

    /// <summary>
    /// A missing part or material leaves his look unchanged, so a level may fill in only what it
    /// needs.
    /// </summary>
    static void Dress(SkinnedModel? part, Material? material)
    {
        if (part.Exists() && material != null)
            part.Material = material;
    }

    protected override void Collided(Collision collision) => Logger.Log(collision.Other.Name + " Collision");
}

// csharpier-ignore
public enum Pudrick_Enemy_States
{
    /// <summary>
    /// ChangeAnimationState passes these to the animator as numbers: Sit is 0, Alert is 16 and
    /// GoingInCoffin is 18. Reordering them would make the same names send other numbers.
    /// </summary>
    Sit, Eating, ScaredOfWorms, GivingCompliments, GivingFlowers, ScaredOfTeacher, CrawlAfterBlast, ShotByCorkAndChampagned,
    SurprisedBySeeTortureRoom, HypnotizedByDameVorla, DishWashing, SleepOnSofa, Walk, SeeHypnotizedDameVorla, Working, Idle, Alert,
    Piano, GoingInCoffin,
}
