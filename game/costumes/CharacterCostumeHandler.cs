/// <summary>Dresses the teacher in the costume that the player chose.</summary>
public class CharacterCostumeHandler : Component
{
    public List<SceneObject> Costumes = [];

    [Beside(nameof(Costumes))]
    public CostumeData[] costumeData = [];

    public Animator? costumeAnimator;

    protected override void OnEnabled() => ActiveCostumeOnEnable();

    public void ActiveCostumeOnEnable() => ActivateCostume(SharedProgress.SelectedCostumeNumber);

    public void ActivateCostume(int index)
    {
        ActivateCostumeForTutorial(index);
        SharedProgress.SelectedCostumeNumber = index;
    }

    /// <summary>Shows a costume without saving it as the player's choice.</summary>
    public void ActivateCostumeForTutorial(int index)
    {
        for (var i = 0; i < Costumes.Count; i++)
            Costumes[i].Active = i == index;
    }
}
