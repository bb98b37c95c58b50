using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The page shown after a level. It says how much of the next costume the player has earned.</summary>
public class CostumeFillerManager : CostumeFiller
{
    protected override CharacterCostumeHandler Open()
    {
        Report("FillerScreen:Show");
        return Teacher.characterCostumeHandler;
    }
}
