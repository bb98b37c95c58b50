using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>She spins into a cloud in her old costume, and steps out of it in the new one.</summary>
public class ConstumeChange : Component
{
    /// <summary>The number of the new costume.</summary>
    public int index_;

    [Required]
    public CharacterCostumeHandler wardrobe = null!;

    [Required]
    public Animator TeacherAnimator = null!;

    [Required]
    public CostumeProps props = null!;

    [Required]
    public Speech CurrentCharacterSource = null!;

    protected override void OnEnabled()
    {
        DisbaleDameVorla();
        ConstantCat.isCostumeChanging = true;
        wardrobe.ActivateCostumeForTutorial(Math.Clamp(PrefManager.CurrentSelectedCostumeNumber, 0, wardrobe.Costumes.Count - 1));
    }

    protected override void OnDisabled() => ConstantCat.isCostumeChanging = false;

    public void ChangeCostume()
    {
        wardrobe.ActivateCostumeForTutorial(index_);
        props.Show((CoustumeTypes)index_);
        TeacherAnimator.Play("Show" + (CoustumeTypes)index_);
        Board.music.SetMusicAccordingly();
        PrefManager.CurrentSelectedCostumeNumber = PrefManager.SelectedCostumeNumber;
    }

    /// <summary>Hides the real teacher, because it is her double who changes.</summary>
    public void DisbaleDameVorla() => Hub.teacher.Active = false;

    public void PlayAudio() => CurrentCharacterSource.Say(Hub.costumeManager.customDataClips[index_].CharactersClips);
}
