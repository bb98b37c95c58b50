using Xunit.Abstractions;
using Xunit.Sdk;

namespace Tests;

/// <summary>A test that runs twice: once as it is, and once "by a veteran",
/// whose games begin with the saved file of somebody who has been playing for weeks.</summary>
[XunitTestCaseDiscoverer("Tests.BothPlayers", "Tests")]
public sealed class FactForBothAttribute : FactAttribute;

/// <summary>Runs each row of a theory twice: once as it is, and once "by a veteran" (see <see cref="FactForBothAttribute"/>).</summary>
[XunitTestCaseDiscoverer("Tests.BothPlayers", "Tests")]
public sealed class TheoryForBothAttribute : TheoryAttribute
{
    /// <summary>How many of the test's rows are also run by a veteran, who has been playing for weeks.</summary>
    public int VeteranRows { get; init; } = int.MaxValue;

    /// <summary>Rows of the test whose first value ends with this are never run by a veteran.</summary>
    public string OnlyNew { get; init; } = "-";
}

public sealed class BothPlayers(IMessageSink sink) : IXunitTestCaseDiscoverer
{
    public IEnumerable<IXunitTestCase> Discover(ITestFrameworkDiscoveryOptions options, ITestMethod method, IAttributeInfo mark)
    {
        if (!method.Method.GetParameters().Any())
            return [new XunitTestCase(sink, Display(), Names(), method), ByVeteran()];

        // Each row is a test of its own, so that the processes of a shared run can divide them up.
        var rows =
            from data in method.Method.GetCustomAttributes(typeof(DataAttribute))
            let source = ExtensibilityPointFactory.GetDataDiscoverer(
                sink,
                data.GetCustomAttributes(typeof(DataDiscovererAttribute)).First()
            )
            from row in source.GetData(data, method.Method)
            select row;
        var all = rows.ToList();
        var own = all.Select(row => new XunitTestCase(sink, Display(), Names(), method, row));
        var (count, onlyNew) = (
            mark.GetNamedArgument<int>(nameof(TheoryForBothAttribute.VeteranRows)),
            mark.GetNamedArgument<string>(nameof(TheoryForBothAttribute.OnlyNew))
        );
        return [.. own, .. all.Where(row => !$"{row[0]}".EndsWith(onlyNew)).Take(count).Select(row => ByVeteran(row))];

        VeteranTest ByVeteran(object[]? row = null) => new(sink, Display(), Names(), method, row);
        TestMethodDisplay Display() => options.MethodDisplayOrDefault();
        TestMethodDisplayOptions Names() => options.MethodDisplayOptionsOrDefault();
    }
}

public sealed class VeteranTest : XunitTestCase
{
    [Obsolete("For the runner, which reads it from what it has sent.")]
    public VeteranTest() { }

    public VeteranTest(IMessageSink sink, TestMethodDisplay display, TestMethodDisplayOptions names, ITestMethod method, object[]? row)
        : base(sink, display, names, method, row) { }

    protected override string GetDisplayName(IAttributeInfo mark, string name) => base.GetDisplayName(mark, name) + " by a veteran";

    protected override string GetUniqueID() => base.GetUniqueID() + "-veteran";

    public override async Task<RunSummary> RunAsync(
        IMessageSink sink,
        IMessageBus bus,
        object[] arguments,
        ExceptionAggregator problems,
        CancellationTokenSource stop
    )
    {
        Veteran.IsPlaying = true;
        try
        {
            return await base.RunAsync(sink, bus, arguments, problems, stop);
        }
        finally
        {
            Veteran.IsPlaying = false;
        }
    }
}
