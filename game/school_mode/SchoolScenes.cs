/*
 * Maps scene numbers to names: 0 to 2 all load the school, 3 loads the mini game, and others
 * throw.
 */
namespace badStundent;

/// <summary>The scene numbers of the school game.</summary>
public static class SchoolScenes
{
    public const string School = "School";

    static readonly string[] numbered = [School, School, School, ConstantDivadizediGame.miniGamemode];

    public static bool IsActive => numbered.Contains(Scenes.Active);

    public static void Load(int number) => Scenes.Load(numbered[number]);
}
