/*
 * Shares out the tests of one run among processes by means of claim files. The assembly attribute
 * makes xUnit create SharedRun, whose Executor starts a Runner, which asks Takes about each test
 * just before running it. The files are all that the processes share, and nothing here deletes
 * them, so a new run needs a folder without old claims, or its tests would count as taken.
 */
using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

[assembly: TestFramework("Tests.SharedRun", "Tests")]

namespace Tests;

/// <summary>Lets several processes share one run: each goes through all tests and runs those that no other has taken yet.</summary>
/// <remarks>They leave a file for each test in the folder that SHARED_RUN names. Without that, one process runs everything.</remarks>
public sealed class SharedRun(IMessageSink sink) : XunitTestFramework(sink)
{
    static readonly string? folder = Environment.GetEnvironmentVariable("SHARED_RUN");

    static bool Takes(IXunitTestCase test)
    {
        if (folder == null)
            return true;
        var claim = Path.Combine(folder, test.UniqueID);
        try
        {
            // CreateNew checks and creates in one step, so of two processes that try at the same
            // moment just one succeeds. The empty file is the claim, which is why it can be closed
            // at once.
            File.Open(claim, FileMode.CreateNew).Dispose();
            return true;
        }
        catch (IOException) when (File.Exists(claim))
        {
            // Another process was first. The filter above lets other failures through, such as a
            // missing folder, so that they don't pass for tests that someone else runs.
            return false;
        }
    }

    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName name) =>
        new Executor(name, SourceInformationProvider, DiagnosticMessageSink);

    sealed class Executor(AssemblyName name, ISourceInformationProvider sources, IMessageSink sink)
        : XunitTestFrameworkExecutor(name, sources, sink)
    {
        protected override async void RunTestCases(
            IEnumerable<IXunitTestCase> tests,
            IMessageSink results,
            ITestFrameworkExecutionOptions options
        )
        {
            using var runner = new Runner(TestAssembly, tests, DiagnosticMessageSink, results, options);
            // Awaited inside the method, because the using would otherwise dispose the runner
            // while tests are still running.
            await runner.RunAsync();
        }
    }

    sealed class Runner(
        ITestAssembly assembly,
        IEnumerable<IXunitTestCase> tests,
        IMessageSink sink,
        IMessageSink results,
        ITestFrameworkExecutionOptions options
    ) : XunitTestAssemblyRunner(assembly, tests, sink, results, options)
    {
        protected override async Task<RunSummary> RunTestCollectionAsync(
            IMessageBus bus,
            ITestCollection collection,
            IEnumerable<IXunitTestCase> tests,
            CancellationTokenSource stop
        )
        {
            var all = new RunSummary();
            // Where is lazy, so a test is claimed only when the one before it has finished. A
            // ToList here would let the first process claim the whole collection. Each test goes
            // to the base as a collection of its own, so collection fixtures are made anew for
            // each.
            foreach (var test in tests.Where(Takes))
                all.Aggregate(await base.RunTestCollectionAsync(bus, collection, [test], stop));
            return all;
        }
    }
}
