namespace Harrowmint.Packages.Countries;

/// <summary>Neighbours meet more often than others.</summary>
public enum CountryRegion { SouthAmerica, NorthAmerica, CentralAmerica, Europe, Asia, ArabStates, Africa, MiddleEast, Oceania, Antartica, Other }
