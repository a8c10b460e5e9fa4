using Doravix.App;
using Doravix.Engine;

return Host.Run(Launch.Start, new() { Title = "Doravix", Keeps = "Doravix", Icon = Icon.Draw });
