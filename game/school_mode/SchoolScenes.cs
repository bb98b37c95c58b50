namespace badStundent;

/// <summary>The numbers by which the school game loads its scenes.</summary>
public static class SchoolScenes
{
    public const string School = "School";

    static readonly string[] numbered = [School, School, School, ConstantDivadizediGame.miniGamemode];

    public static bool IsActive => numbered.Contains(Scenes.Active);

    public static void Load(int number) => Scenes.Load(numbered[number]);
}
